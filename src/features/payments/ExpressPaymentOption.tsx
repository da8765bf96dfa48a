import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { choosePaymentMethod } from './choosePaymentMethod';
import { PaymentMethodSelectionModal } from './PaymentMethodSelectionModal';
import type { Offer } from './purchaseKinds';
import { usePaymentMethod } from './usePaymentMethod';

type Props = {
  kind: Offer['kind'];
  /** Code of the chosen method. */
  payment: string;
  onChoose: (code: string) => void;
  /** Offers the methods in a dialog, not in the bottom sheet. */
  usesDialog?: boolean;
};

/** The payment method of a checkout, with a button to change it. */
export function ExpressPaymentOption({ kind, payment, onChoose, usesDialog }: Props) {
  const balance = useAppSelector(({ auth }) => auth.user?.walletBalance);
  const [isChoosing, setIsChoosing] = useState(false);
  const method = usePaymentMethod(payment);

  function change() {
    if (usesDialog) setIsChoosing(true);
    else choosePaymentMethod({ kind, onChoose });
  }

  return (
    <View style={styles.option}>
      <View style={styles.row}>
        <Icon name="credit-card-outline" size={22} color={colors.primary} />
        <CustomText style={styles.label}>Payment Method</CustomText>
        <Press aria-label="Change: Payment Method" hitSlop={12} onPress={change}>
          <CustomText style={styles.change}>Change</CustomText>
        </Press>
      </View>
      <View style={[styles.row, styles.method]}>
        {method?.icon && <Picture source={method.icon} fit="contain" style={styles.icon} />}
        <CustomText style={styles.name}>
          {method ? method.name : 'Select payment method'}
          {method?.code === 'wallet' && ` (${ringgit(balance)})`}
        </CustomText>
      </View>
      <PaymentMethodSelectionModal
        offer={{ kind }}
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onMethodSelected={onChoose}
        selectedMethod={payment}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  option: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, color: colors.textMuted, fontSize: fontSizes.base },
  change: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  /** Below the label, not below its icon. */
  method: { paddingLeft: 34 },
  icon: { width: 24, height: 24 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
