import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ringgit } from '@/core/utils/money';

type Props = { text: string; amount: number | undefined };

/** The parcel with its size and price. */
export function PackageLine({ text, amount }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.line}>
      <View style={styles.frame}>
        <Picture source={boxImage} fit="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          {t('parcel.details.packageTitle', { count: 1 })}
        </CustomText>
        <CustomText numberOfLines={1} style={styles.soft}>
          {text}
        </CustomText>
      </View>
      <View style={styles.amounts}>
        <CustomText style={styles.soft}>1x</CustomText>
        <CustomText style={styles.title}>{ringgit(amount)}</CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { padding: 8, backgroundColor: colors.surface, borderRadius: borderRadius.xl },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  amounts: { alignItems: 'flex-end', gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  soft: { color: colors.textMuted, fontSize: fontSizes.sm },
});
