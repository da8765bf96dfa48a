/*
 * Takes a voucher code, has it validated and hands the voucher to the parent. Both the button and
 * the keyboard's submit key go through add, which starts check only for a code that is not blank.
 * A check ends in exactly one of three ways: an error, onRefuse or onApply. The activity modal
 * shows while it runs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { AppliedVoucher } from '@/core/store/records';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { formatCurrency } from '@/core/utils/money';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { missingToMinimum } from '../../voucherRules';
import { validateVoucher } from '../../vouchersApi';

type Props = {
  totalPayable: number | null;
  /**
   * Receives the voucher as the validation returned it, after the success toast.
   */
  onApply: (voucher: AppliedVoucher) => void;
  /** Called when the code is valid, but the order is too small for it. */
  onRefuse: () => void;
};

export function VoucherCodeForm({ totalPayable, onApply, onRefuse }: Props) {
  const t = useTranslate();
  const [code, setCode] = useState('');
  const { isRunning, run } = useOneRun();
  // Only the trimmed code is validated, while the field keeps what was typed. The clear button
  // tests the raw text, so it also appears for a field of spaces.
  const voucherCode = code.trim();

  async function check() {
    // A rejected request becomes null and so ends in the same error as an invalid code.
    const reply = await validateVoucher(voucherCode).catch(() => null);
    // Both the valid flag and the discount's details are required; without either, voucher is
    // falsy.
    const voucher = reply?.data?.isValid && reply.data.discountInfo;
    if (!voucher) return showError(t('discounts.toast.errorText'), { visibleFor: 3000 });

    // Any truthy result means the order falls short by that amount. It then appears in the message
    // beside the minimum, and onApply is not called.
    const missing = missingToMinimum(voucher, totalPayable);
    if (missing) {
      const amounts = { min: formatCurrency(voucher.minCartValue), remaining: formatCurrency(missing) };
      showError(t('discounts.toast.minOrder', amounts), { visibleFor: 5000 });
      return onRefuse();
    }
    showToast('success', t('discounts.toast.successTitle'), t('discounts.toast.successText'));
    onApply(voucher);
  }

  function add() {
    if (voucherCode) run(check);
    else showError(t('discounts.toast.emptyText'), { title: t('discounts.toast.errorTitle') });
  }

  return (
    <View style={styles.row}>
      <View style={styles.input}>
        <CustomTextInput
          placeholder="Please enter voucher code"
          leftIcon={<Icon name="magnify" size={20} color={colors.placeholder} />}
          rightChild={
            code !== '' && (
              <Press aria-label="Clear" hitSlop={12} onPress={() => setCode('')}>
                <Icon name="close-circle" size={18} color={colors.placeholder} />
              </Press>
            )
          }
          value={code}
          onChangeText={setCode}
          returnKeyType="search"
          onSubmitEditing={add}
        />
      </View>
      <Button label={t('discounts.add')} onPress={add} buttonStyle={styles.button} />
      <ActivityModal isVisible={isRunning} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 16, paddingHorizontal: 16, flexDirection: 'row', gap: 12 },
  input: { flex: 1 },
  button: { width: 80, alignSelf: 'flex-start' },
});
