import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setReceiverAddressDetails, setSenderAddressDetails } from '@/core/store/onDemandParcelSlice';
import { store, useAppDispatch } from '@/core/store/store';
import { PlacePage } from '@/core/ui/mapPicker/PlacePage';
import { LocationService } from '@/core/utils/LocationService';
import { useParams } from '@/core/utils/routes';
import { hasPoint } from './components/parcelPoints';

/** The choice of the pick-up or the drop point. It counts at once, also when the customer goes straight back. */
export function OnDemandParcelPickAddress() {
  const { isReceiver } = useParams('OnDemandParcelPickAddress');
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const [known] = useState(() => knownPlace(isReceiver));
  const setDetails = isReceiver ? setReceiverAddressDetails : setSenderAddressDetails;
  return (
    <PlacePage
      heading={t(isReceiver ? 'express.pickAddress.deliveryAddress' : 'express.pickAddress.pickupAddress')}
      start={known && { lat: known.latitude, lng: known.longitude }}
      findStart={async (signal) => known ?? LocationService.getCurrentPosition(signal)}
      getChosen={() => pointOf(isReceiver)}
      onChoose={({ address, location }) => dispatch(setDetails({ address, ...location }))}
      usesOpenMap
    />
  );
}

function detailsOf(isReceiver: boolean) {
  const { receiverAddressDetails, senderAddressDetails } = store.getState().onDemandParcel;
  return isReceiver ? receiverAddressDetails : senderAddressDetails;
}

function pointOf(isReceiver: boolean) {
  const details = detailsOf(isReceiver);
  return hasPoint(details) ? details : null;
}

/** The point chosen before, or else the last known delivery place. */
function knownPlace(isReceiver: boolean) {
  const chosen = pointOf(isReceiver);
  if (chosen) return { latitude: chosen.lat, longitude: chosen.lng, address: chosen.address };
  const { lastLat, lastLng, lastAddress } = store.getState().lastLocation;
  if (!lastLat || !lastLng) return null;
  return { latitude: lastLat, longitude: lastLng, address: lastAddress ?? '' };
}
