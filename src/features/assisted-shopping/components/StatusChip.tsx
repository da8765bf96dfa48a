import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { getRuvoTandleStatusLabel } from '../status';

export function StatusChip({ status }: { status: string | null | undefined }) {
  const t = useTranslate();
  return <CustomText style={styles.chip}>{getRuvoTandleStatusLabel(status, t)}</CustomText>;
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    overflow: 'hidden',
    color: colors.primaryDark,
    backgroundColor: colors.primaryLight,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    borderRadius: borderRadius.full,
  },
});
