import { StyleSheet, View } from 'react-native';
import { failureText } from '@/core/api/failureText';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setPaymentMethod, setRiderTip, setUsePoints } from '@/core/store/onDemandParcelSlice';
import { GUEST_ID } from '@/core/store/records';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { ExpressAddressOption } from '@/core/ui/ExpressAddressOption';
import { ExpressPage } from '@/core/ui/ExpressPage';
import { OrderSection } from '@/core/ui/OrderSection';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { TotalRow } from '@/core/ui/TotalRow';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { ExpressPaymentOption } from '@/features/payments/ExpressPaymentOption';
import { usePrice } from '@/features/payments/usePrice';
import { BusyNotice } from './components/checkout/BusyNotice';
import { Charges } from './components/checkout/Charges';
import { toPriced } from './components/checkout/parcelOrder';
import { useParcelPlacement } from './components/checkout/useParcelPlacement';
import { PackageLine } from './components/PackageLine';
import { shownAddress } from './components/parcelPoints';
import { calculateExpressCost } from './parcelCheckoutApi';
import type { ParcelPriceBreakdown } from './types';

const NO_PRICE: ParcelPriceBreakdown = {};
const GUEST = { id: GUEST_ID };

/** Last step of sending a parcel: price, tip and payment. */
export function OnDemandParcelCheckout() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ onDemandParcel }) => onDemandParcel);
  const customer = useAppSelector(({ auth }) => auth.user) ?? GUEST;
  const isGuest = customer.id === GUEST_ID;

  const { price, isPending, isReadable, confirmPrice, refresh } = usePrice({
    request: toPriced(draft, customer),
    ask: calculateExpressCost,
    totalOf: ({ totalPrice }) => totalPrice,
    initialPrice: NO_PRICE,
    tell: (failure) => showError(failureText(failure, 'Failed to calculate cost')),
  });
  const areCouriersBusy = Boolean(price.rudStatusEnabled);
  const { placeOrder, isPaying, canLeave } = useParcelPlacement({ confirmPrice, refresh });

  function checkOut() {
    if (!isGuest) return placeOrder();
    showToast('info', 'Login Required', 'Please login to place order');
    navigation.navigate('AuthStack');
  }

  return (
    <ExpressPage title={t('expressCheckout.confirmOrder')}>
      <ScreenScroll>
        <View style={styles.bar}>
          <CustomText role="heading" style={styles.title}>
            {t('parcelOrderBar.title')}
          </CustomText>
          <CustomText style={styles.subtitle}>{t('parcelOrderBar.subtitle')}</CustomText>
        </View>
        {areCouriersBusy && <BusyNotice onWait={refresh} />}
        <View style={styles.options}>
          <ExpressAddressOption
            title={t('expressParcelOptions.pickupAddress')}
            address={shownAddress(draft.senderAddressDetails)}
          />
          <ExpressAddressOption
            title={t('expressParcelOptions.receiverAddress')}
            address={shownAddress(draft.receiverAddressDetails)}
          />
          <View style={styles.divider} />
          <ExpressPaymentOption
            kind="parcel"
            payment={draft.paymentMethod}
            onChoose={(code) => dispatch(setPaymentMethod(code))}
          />
        </View>
        <OrderSection sign="package-variant-closed" title="Zavito Express">
          <PackageLine text={draft.vehicleText} amount={price.basePrice} />
        </OrderSection>
        <Charges
          price={price}
          usePoints={draft.usePoints}
          onUsePoints={(usePoints) => dispatch(setUsePoints(usePoints))}
          tip={draft.riderTip}
          onTip={(tip) => dispatch(setRiderTip(tip))}
        />
      </ScreenScroll>
      <View style={styles.total}>
        <TotalRow
          label={t('expressCheckout.total')}
          note={t('expressCheckout.taxNote')}
          total={price.totalPrice ?? 0}
        />
      </View>
      <ScreenFooter
        primaryLabel={isGuest ? 'Login to place order' : t('expressCheckout.placeOrder')}
        loading={isPending || isPaying || !isReadable}
        disabled={areCouriersBusy}
        onPrimaryPress={checkOut}
      />
      <ActivityModal isVisible={isPaying || (isPending && !areCouriersBusy)} canLeave={canLeave} isParcel />
    </ExpressPage>
  );
}

const styles = StyleSheet.create({
  bar: {
    marginHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
    gap: 2,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.base },
  options: {
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  /** Always in sight, above the button. */
  total: { paddingHorizontal: 16, paddingBottom: 12 },
  divider: { height: 1, backgroundColor: colors.mutedBorder },
});
