import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { formatCurrency } from '@/core/utils/money';
import { useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { ChoiceTiles } from './components/purchase/ChoiceTiles';
import { MobileTopupPage } from './components/purchase/MobileTopupPage';
import { NumberCard } from './components/purchase/NumberCard';
import { amountFault, DOMESTIC_CODE, isWrongNumber, proposedNumber } from './components/purchase/numberRules';
import { ReviewOrderModal } from './components/purchase/ReviewOrderModal';
import { useBillPurchase } from './components/purchase/useBillPurchase';

/** Sells credit for a phone at home or abroad. */
export function MobileCredit() {
  const t = useTranslate();
  const product = useParams('MobileCredit');
  const { info, convenienceFee, userNumber, phoneCode = DOMESTIC_CODE } = product;
  const { validator } = info;
  const options = info.denomination_options ?? [];
  // Its number belongs to a television, not to a phone.
  const code = info.code === 'NJOI' ? '' : String(phoneCode);
  const [number, setNumber] = useState(proposedNumber(userNumber, code));
  const wholeNumber = code ? `+${code}${number}` : number;
  const [price, setPrice] = useState<number>();
  const option = options.find(({ amount }) => amount === price);
  const convertedAmount = phoneCode === MALAYSIA ? null : option?.convertedAmount;
  const { begin, isPaying, review } = useBillPurchase(
    'MobileCredit',
    product,
    option ? { price: option.amount, receiver: wholeNumber, phoneNumber: number, convertedAmount } : null,
  );

  function topUp() {
    const { min_length, max_length } = validator;
    const fault = isWrongNumber(number, validator, code)
      ? `Please enter a valid phone number (${min_length}-${max_length} digits)`
      : amountFault(option?.amount, validator);
    if (fault) return showError(fault);
    begin();
  }

  return (
    <MobileTopupPage
      providerName={product.providerName}
      isPaying={isPaying}
      onTopUp={topUp}
      head={<NumberCard number={number} onChange={setNumber} code={code} validator={validator} />}
    >
      <ChoiceTiles
        tiles={options.map(({ amount, convertedCurrency }) => ({
          title: convertedCurrency ?? formatCurrency(amount),
          text: `RM${formatCurrency(amount)}`,
          isSelected: amount === price,
        }))}
        onChoose={(index) => {
          Keyboard.dismiss();
          setPrice(options[index].amount);
        }}
      />
      <ReviewOrderModal
        {...review}
        rows={[
          [t('mobileTopup.review.mobileNumber'), wholeNumber],
          [t('mobileTopup.review.amount'), `RM${formatCurrency(option?.amount)}`],
          [t('mobileTopup.review.feeCharges'), `RM${formatCurrency(convenienceFee)}`],
        ]}
      />
    </MobileTopupPage>
  );
}

const MALAYSIA = 60;
