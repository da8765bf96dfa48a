import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import type { BillingProductInfo } from '../../types';
import { NumberInput } from './NumberInput';
import { DOMESTIC_CODE, typedNumberFault } from './numberRules';

type Props = {
  number: string;
  onChange: (number: string) => void;
  /** Calling code, without the plus; empty for numbers that have none. */
  code: string;
  validator: BillingProductInfo['validator'];
};

/** The phone to top up. */
export function NumberCard({ number, onChange, code, validator }: Props) {
  const t = useTranslate();
  const fault = typedNumberFault(number, validator, code);
  return (
    <View style={styles.block}>
      <NumberInput
        label={t('mobileTopup.form.prepaidNumber')}
        prefix={code && `+${code}`}
        number={number}
        onChange={onChange}
        code={code}
        validator={validator}
        placeholder={code === String(DOMESTIC_CODE) ? '01234567890' : undefined}
      />
      <CustomText style={[styles.limits, fault !== null && styles.wrong]}>
        {fault ?? t('mobileTopup.form.lengthLimit', { min: validator.min_length, max: validator.max_length })}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  limits: { paddingHorizontal: 4, color: colors.textMuted, fontSize: fontSizes.sm },
  wrong: { color: colors.danger },
});
