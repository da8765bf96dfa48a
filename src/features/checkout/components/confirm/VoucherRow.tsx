/*
 * Shows the applied voucher's title, or an invitation if there is none, as one wide press target,
 * with a separate remove button beside it while a voucher is applied. The voucher is read and
 * cleared through `useCheckout`, while choosing one is left to the parent's `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useCheckout } from '../../useCheckout';

type Props = { hasFitting: boolean; onPress: () => void };

/** The applied voucher. A press lets the customer choose one. */
export function VoucherRow({ hasFitting, onPress }: Props) {
  const t = useTranslate();
  const { voucher, choose } = useCheckout();
  // Stands in for a missing title. An empty title would be shown as it is, since `??` replaces
  // only null and undefined.
  const invitation = hasFitting
    ? t('confirmOrder.summary.voucher.voucherAvailable')
    : t('confirmOrder.summary.voucher.select');
  // An applied voucher or a fitting one is enough for the strong colour. With neither, text and
  // chevron are muted, but the row can still be pressed.
  const color = voucher || hasFitting ? colors.primaryDark : colors.textMuted;

  return (
    <View style={styles.row}>
      <Press hitSlop={{ top: 12, bottom: 12 }} onPress={onPress} style={styles.link}>
        <Icon name="ticket" size={22} color={colors.primary} />
        <CustomText style={styles.label}>{t('confirmOrder.summary.voucher.label')}</CustomText>
        <CustomText numberOfLines={1} style={[styles.voucher, { color }]}>
          {voucher?.title ?? invitation}
        </CustomText>
        {!voucher && <Icon name="chevron-right" size={20} color={color} />}
      </Press>
      {voucher && (
        <Press hitSlop={12} onPress={() => choose({ voucher: null })}>
          <CustomText style={styles.remove}>{t('common.remove')}</CustomText>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { color: colors.textMain, fontSize: fontSizes.base },
  voucher: { flex: 1, fontFamily: fonts.medium, fontSize: fontSizes.base, textAlign: 'right' },
  remove: { color: colors.danger, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
