import { useLayoutEffect } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetParcelState } from '@/core/store/onDemandParcelSlice';
import { useAppDispatch } from '@/core/store/store';
import { ExpressPage, RoundButton } from '@/core/ui/ExpressPage';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { useAppNavigation } from '@/core/utils/routes';
import { OnDemandParcel } from './components/request/OnDemandParcel';

/** First step of sending a parcel. Each visit starts a new request. */
export function ExpressService() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  // Before the effects of the page, which choose a vehicle for the new request.
  useLayoutEffect(() => {
    dispatch(resetParcelState());
  }, [dispatch]);

  function leave() {
    BottomSheetUtils.hide();
    navigation.goBack();
  }

  return (
    <ExpressPage
      title={t('express.sendPackage')}
      description="Fast & Flexible Deliveries"
      onBack={leave}
      aside={
        <RoundButton
          label={t('orders.header')}
          icon="format-list-bulleted"
          onPress={() => navigation.navigate('ExpressOrders')}
        />
      }
    >
      <OnDemandParcel />
    </ExpressPage>
  );
}
