import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { formatCurrency } from '@/core/utils/money';
import { useAppNavigation, useParams, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { useStateOf } from '@/core/utils/useStateOf';
import { getDataPackages } from './billsApi';
import { ChoiceTiles } from './components/purchase/ChoiceTiles';
import { MobileTopupPage } from './components/purchase/MobileTopupPage';
import { NumberCard } from './components/purchase/NumberCard';
import { DOMESTIC_CODE, isWrongNumber, proposedNumber } from './components/purchase/numberRules';
import { ReviewOrderModal } from './components/purchase/ReviewOrderModal';
import { useBillPurchase } from './components/purchase/useBillPurchase';
import type { DataPackage } from './types';

/** Sells the data packages that a provider offers for a number. */
export function MobileData() {
  const t = useTranslate();
  const { goBack } = useAppNavigation();
  const whenInFront = useWhenInFront();
  const product = useParams('MobileData');
  const { info, convenienceFee, userNumber, phoneCode = DOMESTIC_CODE } = product;
  const { min_length, max_length } = info.validator;
  const code = String(phoneCode);
  const [number, setNumber] = useState(proposedNumber(userNumber, code));
  const phoneNumber = `${code}${number}`;
  const [packages, setPackages] = useStateOf<DataPackage[]>([number], () => []);
  /** A place in the list, since several can say the same. It stays when the same packages are loaded again. */
  const [chosen, setChosen] = useStateOf<number | undefined>([JSON.stringify(packages)], () => undefined);
  const dataPackage = chosen === undefined ? undefined : packages[chosen];
  const { isRunning, run } = useOneRun();
  const { begin, isPaying, review } = useBillPurchase(
    'MobileData',
    product,
    dataPackage
      ? {
          price: dataPackage.amount,
          receiver: `+${phoneNumber}`,
          phoneNumber,
          extra: { other_param: dataPackage.description },
        }
      : null,
  );

  function loadPackages() {
    if (isWrongNumber(number, info.validator, code)) {
      return showError(`Phone number must be between ${min_length} and ${max_length} digits`);
    }
    Keyboard.dismiss();
    run(async () => {
      try {
        const { packages: found, message } = await getDataPackages({ providerCode: info.code, phoneNumber });
        if (found) setPackages(found);
        else whenInFront(() => showError(message || 'Failed to verify your phone number.'));
      } catch {
        whenInFront(() => showError('Failed to get data packages. Please try again'));
      }
    });
  }

  function topUp() {
    if (!dataPackage) return showError('Please select a data package first');
    if (isWrongNumber(number, info.validator, code)) {
      return showError(`Please enter a valid phone number (${min_length}-${max_length} digits)`);
    }
    begin();
  }

  return (
    <MobileTopupPage
      providerName={product.providerName}
      isPaying={isPaying}
      onTopUp={topUp}
      head={
        <>
          <NumberCard number={number} onChange={setNumber} code={code} validator={info.validator} />
          <Button
            label={t('mobileTopup.form.getPackages')}
            onPress={loadPackages}
            buttonStyle={styles.button}
          />
        </>
      }
    >
      <ChoiceTiles
        hasSmallText
        tiles={packages.map(({ amount, description }, index) => ({
          title: `RM${formatCurrency(amount)}`,
          text: description,
          isSelected: index === chosen,
        }))}
        onChoose={setChosen}
      />
      <ReviewOrderModal
        {...review}
        rows={[
          [t('mobileTopup.review.mobileNumber'), `+${phoneNumber}`],
          [t('mobileTopup.review.amount'), `RM${formatCurrency(dataPackage?.amount)}`],
          [t('mobileTopup.review.description'), dataPackage?.description ?? ''],
          [t('mobileTopup.review.feeCharges'), `RM${formatCurrency(convenienceFee)}`],
        ]}
      />
      <ActivityModal isVisible={isRunning} onLeave={goBack} isSimple />
    </MobileTopupPage>
  );
}

const styles = StyleSheet.create({ button: { width: 'auto', paddingHorizontal: 28 } });
