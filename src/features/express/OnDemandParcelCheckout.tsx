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
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { ExpressPaymentOption } from '@/features/wallet/ExpressPaymentOption';
import { usePrice } from '@/features/wallet/usePrice';
import { BusyNotice } from './components/checkout/BusyNotice';
import { Charges } from './components/checkout/Charges';
import { subjectOf, toParcelOrder, toPriced, withAddresses } from './components/checkout/parcelOrder';
import { useParcelPayment } from './components/checkout/useParcelPayment';
import { PackageLine } from './components/PackageLine';
import { shownAddress } from './components/parcelPoints';
import { calculateExpressCost } from './parcelCheckoutApi';
import type { ParcelPriceBreakdown } from './types';

const NO_PRICE: ParcelPriceBreakdown = {};
const GUEST = { id: GUEST_ID, isPhoneVerified: 0 };

/** Last step of sending a parcel: price, tip and payment. */
export function OnDemandParcelCheckout() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ onDemandParcel }) => onDemandParcel);
  const { user, settings } = useAppSelector(({ auth }) => auth);
  const customer = user ?? GUEST;
  const isGuest = customer.id === GUEST_ID;

  const { price, isPending, isReadable, confirmPrice, refresh } = usePrice({
    request: toPriced(draft, customer),
    ask: calculateExpressCost,
    totalOf: ({ totalPrice }) => totalPrice,
    initialPrice: NO_PRICE,
    tell: (failure) => showError(failureText(failure, 'Failed to calculate cost')),
  });
  const areCouriersBusy = Boolean(price.rudStatusEnabled);
  const { press, isPaying, canLeave } = useParcelPayment(refresh);

  function checkOut() {
    if (isGuest) {
      showToast('info', 'Login Required', 'Please login to place order');
      return navigation.navigate('AuthStack');
    }
    const order = toParcelOrder(draft, customer);
    if (!order) return showError('Please add both pickup and receiver address.');
    press(subjectOf(order), (pay) => {
      const { paymentMethod: method } = draft;
      // The chosen method may be missing after the settings were reloaded.
      if (!settings?.paymentMethods?.some(({ code }) => code === method)) {
        return showError('Please select a payment method');
      }
      if (!customer.isPhoneVerified) return askToVerifyPhone();
      pay(async () => {
        const body = await withAddresses(order);
        return { method, purchase: { body }, confirmPrice: confirmOrder };
      });
    });
  }

  async function confirmOrder(): Promise<number | null> {
    const confirmed = await confirmPrice();
    if (!confirmed?.rudStatusEnabled) return confirmed?.totalPrice ?? null;
    // The notice may be out of sight.
    showError(t('expressCheckout.busySubtext'), { title: t('expressCheckout.busyHeader') });
    return null;
  }

  const askToVerifyPhone = () =>
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('expressCheckout.notVerifiedTitle'),
      message: t('expressCheckout.notVerifiedMessage'),
      confirmText: t('expressCheckout.notVerifiedConfirmText'),
      onConfirm: () => navigation.navigate('EditProfile'),
    });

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
