/*
 * Loads one parcel by the id in the route and shows its progress, collection point, facts and
 * media. `Loaded` deals with the waiting and failed states and hands the details to `Order`, which
 * derives the steps, notice, bundled items and images from them and leaves out the parts that have
 * nothing to show. While the payment is pending, `PayNow` adds a footer that fetches the add-on
 * prices and opens the payment screen with all it needs as parameters.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { PullToRefresh } from '@/core/ui/PullToRefresh';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { Timeline } from '@/core/ui/Timeline';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { safeParse } from '@/core/utils/safeParse';
import { useOneRun } from '@/core/utils/useOneRun';
import { BundledItems } from './components/details/BundledItems';
import { CollectionPoint } from './components/details/CollectionPoint';
import { Gallery } from './components/details/Gallery';
import { galleryOf } from './components/details/galleryOf';
import { InspectionVideo } from './components/details/InspectionVideo';
import { noticeOf } from './components/details/noticeOf';
import { OrderFacts } from './components/details/OrderFacts';
import { PaymentDetails } from './components/details/PaymentDetails';
import { RuvoTandleOrderDetailsSkeleton } from './components/details/RuvoTandleOrderDetailsSkeleton';
import { stepsOf } from './components/details/stepsOf';
import { HeadedCard } from './components/HeadedCard';
import { useGetRuvoTandleOrderDetailsQuery } from './ordersApi';
import { fetchAddonPrices } from './paymentApi';
import { isPaymentPending, showsPayment } from './status';
import type { RuvoTandleBundleItem, RuvoTandleOrderDetailsData, RuvoTandleParcel } from './types';

/** A parcel on its way through a collection point. Once it has been weighed, it can be paid here. */
export function RuvoTandleOrderDetails() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id } = useParams('RuvoTandleOrderDetails');
  // The same query serves the first load and the pull to refresh, because its `refetch` is handed
  // to `Order`. New details therefore replace the old ones on the whole page.
  const query = useGetRuvoTandleOrderDetailsQuery(id);
  return (
    <Container>
      <Header
        heading={t('ruvoTandle.orders.orderDetailsHeading')}
        showBackIcon
        onBackPress={navigation.goBack}
      />
      <Loaded
        query={query}
        failed={t('ruvoTandle.orders.failedToLoadDetails')}
        retryText={t('ruvoTandle.orders.tapToRetry')}
        skeleton={<RuvoTandleOrderDetailsSkeleton />}
        mustBeCurrent
      >
        {(details) => <Order details={details} onRefresh={query.refetch} />}
      </Loaded>
    </Container>
  );
}

/**
 * `onRefresh` returns a promise, so the pull gesture can be tied to the end of the reload.
 */
type OrderProps = { details: RuvoTandleOrderDetailsData; onRefresh: () => Promise<unknown> };

/**
 * Gets details that are already loaded, so nothing here has to handle their absence. Everything
 * shown is computed from the props on each render, and a refresh needs no state to be reset.
 */
function Order({ details: { parcel, timeLogs, bundleItems }, onRefresh }: OrderProps) {
  const t = useTranslate();
  // Drives the spinner of the pull gesture, apart from the query's own flags.
  const { isRunning, run } = useOneRun();
  const steps = stepsOf(timeLogs, t);
  const notice = noticeOf(parcel, t);
  const bundled = safeParse<RuvoTandleBundleItem>(bundleItems);
  const images = galleryOf(parcel);
  const { status, unboxingVideoUrl: video } = parcel;
  // The timeline and the pay footer are siblings of the scroll area, so they stay in place while
  // the rest moves. The media card appears when there is a video or at least one image, which
  // avoids a heading with nothing below it.
  return (
    <>
      {steps.length > 0 && <Timeline steps={steps} />}
      <ScreenScroll
        refreshControl={<PullToRefresh refreshing={isRunning} onRefresh={() => run(onRefresh)} />}
        contentContainerStyle={styles.content}
      >
        {notice && <CustomText style={styles.notice}>{notice}</CustomText>}
        <CollectionPoint order={parcel} />
        {showsPayment(status) && <PaymentDetails order={parcel} />}
        <OrderFacts order={parcel} />
        <View style={styles.cards}>
          {bundled.length > 0 && <BundledItems items={bundled} />}
          {(video || images.length > 0) && (
            <HeadedCard icon="image-multiple-outline" title="Media">
              {video && <InspectionVideo url={video} />}
              {images.length > 0 && <Gallery images={images} />}
            </HeadedCard>
          )}
        </View>
      </ScreenScroll>
      {isPaymentPending(status) && <PayNow order={parcel} />}
    </>
  );
}

/**
 * Mounted only while the payment is pending, so the footer goes away when a refresh brings another
 * status. It has its own run state, and opening the payment does not start the pull spinner.
 */
function PayNow({ order }: { order: RuvoTandleParcel }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();

  // The prices are fetched before navigating because the payment screen receives them as a
  // parameter. A failed fetch becomes undefined, which that screen turns into an empty object.
  async function open() {
    // The payment works without them too.
    const addonPrices = await fetchAddonPrices().catch(() => undefined);
    // The customer may have left this screen during the wait. Without this check the payment would
    // open on top of whatever they went to.
    if (!navigation.isFocused()) return;
    // `Number(...) || 0` turns an absent or unreadable amount into 0: "12.50" becomes 12.5, while
    // null and "abc" become 0. For the protection, 0 also means that the payment screen requests a
    // price without it. `collectionPoint` is passed on unchanged because that screen compares it
    // with the addresses of other parcels.
    navigation.navigate('RuvoTandleHelpStorePayment', {
      parcelId: order.id,
      serviceFee: Number(order.storeServicePrice) || 0,
      zavitoProtectionFee: Number(order.zavitoProtectionPrice) || 0,
      collectionPoint: order.warehouseAddress,
      addonPrices,
    });
  }

  return (
    <ScreenFooter
      primaryLabel={t('ruvoTandle.details.payNow')}
      loading={isRunning}
      onPrimaryPress={() => run(open)}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24, gap: 4 },
  cards: { marginTop: 12, gap: 12 },
  notice: {
    paddingHorizontal: 16,
    paddingTop: 16,
    color: colors.primaryDark,
    fontSize: fontSizes.base,
    lineHeight: 20,
  },
});
