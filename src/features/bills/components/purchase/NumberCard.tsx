import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CardInput } from '@/core/ui/CardInput';
import { CustomText } from '@/core/ui/CustomText';
import type { BillingProductInfo } from '../../types';
import { DOMESTIC_CODE } from './numberRules';

type Props = {
  number: string;
  onChange: (number: string) => void;
  /** Calling code, without the plus; empty for numbers that have none. */
  code: string;
  validator: BillingProductInfo['validator'];
};

/** The phone to top up. */
export function NumberCard({ number, onChange, code, validator: { min_length, max_length } }: Props) {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <CardInput
        label={t('mobileTopup.form.prepaidNumber')}
        prefix={code && `+${code}`}
        value={number}
        onChangeText={onChange}
        placeholder={code === String(DOMESTIC_CODE) ? '01234567890' : undefined}
        keyboardType="phone-pad"
        maxLength={max_length ? max_length - code.length : undefined}
      />
      <CustomText style={styles.limits}>
        {t('mobileTopup.form.lengthLimit', { min: min_length, max: max_length })}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  limits: { paddingHorizontal: 4, color: colors.textMuted, fontSize: fontSizes.sm },
});
