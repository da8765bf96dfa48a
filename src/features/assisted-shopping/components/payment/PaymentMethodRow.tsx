import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { PaymentMethodOption } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { PaymentMethodSelectionModal } from '@/features/payments/PaymentMethodSelectionModal';
import { ChosenOption } from '../ChosenOption';

type Props = {
  method: PaymentMethodOption | undefined;
  onChoose: (code: string) => void;
};

/** The payment method, with a button to choose another. */
export function PaymentMethodRow({ method, onChoose }: Props) {
  const t = useTranslate();
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <ChosenOption
      icon="credit-card-outline"
      label={t('ruvoTandle.options.paymentMethod')}
      action={{ label: t('ruvoTandle.options.change'), onPress: () => setIsChoosing(true) }}
    >
      <View style={styles.method}>
        {method?.icon && <Picture source={method.icon} fit="contain" style={styles.icon} />}
        <CustomText style={styles.name}>
          {method?.name ?? t('ruvoTandle.options.selectPaymentMethod')}
        </CustomText>
      </View>
      <PaymentMethodSelectionModal
        offer={{ kind: 'assistedShopping' }}
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onMethodSelected={onChoose}
        selectedMethod={method?.code}
      />
    </ChosenOption>
  );
}

const styles = StyleSheet.create({
  method: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 24, height: 24 },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
