import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

type Props = { name: string | null | undefined; photo: string | null | undefined };

/** Who has brought an order, below its address. */
export function DeliveredBy({ name, photo }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <CustomText style={styles.by}>{t('foodOrderDetails.by')}</CustomText>
      <Picture source={photo} fallback={person} style={styles.face} />
      <CustomText style={styles.name}>{name}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  by: { color: colors.textMuted, fontSize: fontSizes.base },
  face: { width: 28, height: 28, borderRadius: 14 },
  name: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
