import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

export function NoWarehouses() {
  const t = useTranslate();
  return (
    <View style={styles.area}>
      <Icon name="store-off-outline" size={48} color={colors.placeholder} />
      <CustomText style={styles.title}>{t('ruvoTandle.pickWarehouse.noWarehousesTitle')}</CustomText>
      <CustomText style={styles.text}>{t('ruvoTandle.pickWarehouse.noWarehouses')}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 6 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.sm, textAlign: 'center' },
});
