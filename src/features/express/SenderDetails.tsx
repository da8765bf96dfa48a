import { useEffect, useEffectEvent } from 'react';
import { setSenderAddressDetails } from '@/core/store/onDemandParcelSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { ownDetails } from './components/people/ownDetails';
import { PersonForm } from './components/people/PersonForm';

/** Who sends the parcel: at first the user. */
export function SenderDetails() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const details = useAppSelector(({ onDemandParcel }) => onDemandParcel.senderAddressDetails);
  const user = useAppSelector(({ auth }) => auth.user);

  // Only once: later, an empty field is one that the user has emptied for somebody else.
  const fillIn = useEffectEvent(() => dispatch(setSenderAddressDetails(ownDetails(details, user))));
  useEffect(() => {
    fillIn();
  }, []);

  return (
    <PersonForm
      texts="senderDetails"
      description="Enter sender information"
      details={details}
      onChange={(changed) => dispatch(setSenderAddressDetails(changed))}
      onNext={() => navigation.navigate('ReceiverDetails')}
    />
  );
}
