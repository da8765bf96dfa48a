/*
 * Shows what has been chosen for a parcel request and sends the request when the footer button is
 * pressed. The choices come from the `helpStore` slice. The contact chips write straight back to
 * that slice, so the screen keeps no state of its own for them. `usePlaceRequest` supplies both
 * the action and the flag that drives the button's loading state and the activity modal. No
 * payment method is asked for here, and a guest is sent to the login instead of placing anything.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useIsGuest } from '@/core/store/currentUser';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { ChoiceChips } from '@/core/ui/ChoiceChips';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { handleNavigate } from '@/core/utils/phoneApps';
import { useAppNavigation } from '@/core/utils/routes';
import { ChosenOption } from './components/ChosenOption';
import { HeadedCard } from './components/HeadedCard';
import { RuvoTandleOrderbar } from './components/RuvoTandleOrderbar';
import { SizePrices } from './components/request/SizePrices';
import { usePlaceRequest } from './components/request/usePlaceRequest';

/**
 * `as const` keeps each value a literal type instead of widening it to `string`. The chosen value
 * goes unchanged into `contactPreference`, so an entry added here also has to be a value that the
 * slice accepts.
 */
const CONTACT_CHOICES = [
  { value: 'whatsapp', label: 'WhatsApp', icon: 'whatsapp' },
  { value: 'call', label: 'Phone Call', icon: 'phone-outline' },
  { value: 'both', label: 'Both', icon: 'phone-message-outline' },
] as const;

/** Places the request. It is paid once the parcel has arrived and been weighed. */
export function RuvoTandleHelpStoreCheckout() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // Decides both the label and the action of the footer button, and the two must stay in step. A
  // guest reads the login text and goes to `AuthStack`, so `place` is not called for them from
  // here.
  const isGuest = useIsGuest();
  // Selects the whole slice, so a change to any of its fields renders this screen again.
  const request = useAppSelector(({ helpStore }) => helpStore);
  const { selectedCollectionPoint, latitude, longitude, zavitoProtection, contactPreference } = request;
  // Nothing is passed to the hook, so a value added to this screen does not reach the request just
  // by being shown here.
  const { place, isPlacing } = usePlaceRequest();
  // While this is false the button stays in its loading state, as it does during placing. That
  // holds for the login button of a guest as well.
  const isReadable = useIsReadable();

  return (
    <Container>
      <Header heading={t('confirmOrder.header.title')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll bounces={false} contentContainerStyle={styles.content}>
        <RuvoTandleOrderbar />
        <ChosenOption
          icon="map-marker-outline"
          label={t('ruvoTandle.options.collectionPoint')}
          action={{
            label: t('ruvoTandle.options.locate'),
            icon: 'map-marker',
            // The press does nothing while the coordinates are null. That can happen with an
            // address on display, since a warehouse without a map point is stored with its address
            // and null for both coordinates.
            onPress: () => latitude && longitude && handleNavigate(latitude, longitude),
          }}
        >
          <CustomText style={styles.value}>
            {selectedCollectionPoint ?? t('ruvoTandle.options.selectCollectionPoint')}
          </CustomText>
        </ChosenOption>
        <ChosenOption icon="message-text-outline" label="Contact Preference">
          <CustomText style={styles.value}>How can we contact you regarding this order?</CustomText>
          <ChoiceChips
            options={CONTACT_CHOICES}
            value={contactPreference}
            onChange={(value) => dispatch(setHelpStoreDetails({ contactPreference: value }))}
          />
        </ChosenOption>
        <SizePrices />
        {zavitoProtection && (
          <HeadedCard
            icon="shield-check-outline"
            title={t('ruvoTandle.checkout.zavitoProtection')}
            aside={<CustomText style={styles.price}>RM 10.00</CustomText>}
          >
            <CustomText style={styles.text}>Added safety coverage for your parcel</CustomText>
          </HeadedCard>
        )}
        <HeadedCard icon="information-outline" title="Important Information">
          <CustomText style={styles.text}>
            {`Final price is based on actual parcel dimensions upon arrival. ${t('ruvoTandle.checkout.finalPaymentNote')}`}
          </CustomText>
        </HeadedCard>
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={t(isGuest ? 'common.loginToPlaceOrder' : 'expressCheckout.placeOrder')}
        loading={isPlacing || !isReadable}
        onPrimaryPress={isGuest ? () => navigation.navigate('AuthStack') : place}
      />
      <ActivityModal isVisible={isPlacing} isParcel />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 16 },
  value: { color: colors.textMain, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: 18 },
  price: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
