import { StyleSheet, View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { choosePaymentMethod } from '@/features/payments/choosePaymentMethod';
import { usePaymentMethod } from '@/features/payments/usePaymentMethod';
import { useCheckout } from '../../useCheckout';

const BADGES: Record<string, IconName | undefined> = {
  wallet: 'wallet',
  COD: 'receipt-text-outline',
  fpx: 'bank',
  gp_ap: platformVariant === 'ios' ? 'apple' : 'google',
};

/** The chosen payment method. A press lets the customer choose another. */
export function PaymentOption() {
  const t = useTranslate();
  const balance = useAppSelector(({ auth }) => auth.user?.walletBalance);
  const { paymentMethod, isSelfPickup, choose } = useCheckout();
  const method = usePaymentMethod(paymentMethod);
  const openMethods = () =>
    choosePaymentMethod({
      kind: 'food',
      isSelfPickup,
      onChoose: (paymentMethod) => choose({ paymentMethod }),
    });

  return (
    <Press onPress={openMethods} style={styles.row}>
      <View style={styles.badge}>
        <Icon name={BADGES[paymentMethod ?? ''] ?? 'web'} size={22} color={colors.primary} />
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.label}>{t('confirmOrder.checkout.paymentMethod')}</CustomText>
        {method ? (
          <View style={styles.method}>
            {method.icon && method.code !== 'gp_ap' && (
              <Picture source={method.icon} fit="contain" style={styles.icon} />
            )}
            <CustomText numberOfLines={1} style={styles.name}>
              {method.name}
              {method.code === 'wallet' && ` · ${ringgit(balance)}`}
            </CustomText>
          </View>
        ) : (
          <CustomText style={styles.name}>Tap to select a method</CustomText>
        )}
      </View>
      {method ? (
        <CustomText style={styles.change}>{t('confirmOrder.delivery.address.change')}</CustomText>
      ) : (
        <Icon name="chevron-right" size={22} color={colors.placeholder} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderRadius: borderRadius.xl,
  },
  texts: { flex: 1, gap: 2 },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  method: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  name: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  change: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
