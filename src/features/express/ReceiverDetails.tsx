import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setReceiverAddressDetails } from '@/core/store/onDemandParcelSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { useAppNavigation } from '@/core/utils/routes';
import { PersonForm } from './components/people/PersonForm';

const LONGEST_INSTRUCTIONS = 200;

/** Who receives the parcel. */
export function ReceiverDetails() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const details = useAppSelector(({ onDemandParcel }) => onDemandParcel.receiverAddressDetails);

  return (
    <PersonForm
      texts="receiverDetails"
      description="Enter receiver information"
      details={details}
      onChange={(changed) => dispatch(setReceiverAddressDetails(changed))}
      onNext={() => navigation.navigate('OnDemandParcelCheckout')}
    >
      <CustomTextInput
        label={t('express.receiverDetails.instructionsLabel')}
        placeholder={t('express.receiverDetails.instructionsPlaceholder')}
        value={details.instructions}
        onChangeText={(instructions) => dispatch(setReceiverAddressDetails({ instructions }))}
        maxLength={LONGEST_INSTRUCTIONS}
        multiline
        inputColor={colors.card}
      />
    </PersonForm>
  );
}
