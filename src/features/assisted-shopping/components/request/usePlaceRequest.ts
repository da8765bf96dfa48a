import { Refusal } from '@/core/api/Refusal';
import { storeFiles } from '@/core/api/uploadFiles';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { store, useAppDispatch } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { useOrderQuestions } from '@/features/checkout/useOrderQuestions';
import { fetchRuvoTandleOrders } from '../../ordersApi';
import { createRuvoTandleOrder } from '../../requestApi';
import type { AssistedShoppingRoutes } from '../../routes';
import type { RuvoTandleCreateRequest } from '../../types';
import { picturesOf, toCreateRequest } from './requestRules';

/**
 * Requests that may have arrived although their answer got lost, by tracking number. Kept when the customer leaves
 * the checkout.
 */
const unanswered = new Map<string, RuvoTandleCreateRequest>();

type Placed = {
  orderId: number | undefined;
  /** Whether the customer has changed the request since it was sent. */
  isOutdated?: boolean;
};

/** Uploads the pictures, places the request in progress, and opens its completion screen. */
export function usePlaceRequest() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showSnackbar } = useSnackbar();
  const { isRunning, run } = useOneRun();
  const whenInFront = useWhenInFront();
  const { askToVerifyPhone } = useOrderQuestions();

  function place() {
    const request = store.getState().helpStore;
    const pictures = picturesOf(request);
    const draft = toCreateRequest(request, pictures);
    if (!draft) {
      showSnackbar({ children: 'Please complete all required fields', duration: 3000 });
      return;
    }
    // The staff calls or writes to this number.
    if (!store.getState().auth.user?.isPhoneVerified) return askToVerifyPhone();
    run(async () => {
      try {
        const placed = (await findPlaced(draft)) ?? (await create(draft, pictures));
        whenInFront(() => {
          // Otherwise the customer has begun another request.
          if (store.getState().helpStore === request) finish(placed);
        });
      } catch (failure) {
        const { message } = failure as Partial<Error>;
        whenInFront(() => showError(message || 'Failed to place order', { title: t('common.error') }));
      }
    });
  }

  function finish({ orderId, isOutdated }: Placed) {
    dispatch(resetHelpStore());
    const open = (name: keyof AssistedShoppingRoutes, params: object) =>
      navigation.reset({ index: 1, routes: [{ name: 'Main' }, { name, params }] });
    if (!isOutdated) return open('OrderCompletion', { orderId, orderType: 'ruvotandle' });
    open('RuvoTandleOrderDetails', { id: orderId });
    const text = 'This parcel was registered before your changes. Please check its details.';
    showToast('info', 'Already Registered', text, 5000);
  }

  return { place, isPlacing: isRunning };
}

/** The order of an earlier press whose answer got lost. */
async function findPlaced(request: RuvoTandleCreateRequest): Promise<Placed | null> {
  const { trackingId } = request;
  const sent = unanswered.get(trackingId);
  if (!sent) return null;
  const { data } = await fetchRuvoTandleOrders('on-going', 1, 50);
  const placed = data?.records.find((order) => order.trackingId === trackingId);
  unanswered.delete(trackingId);
  return placed ? { orderId: placed.id, isOutdated: JSON.stringify(sent) !== JSON.stringify(request) } : null;
}

async function create(request: RuvoTandleCreateRequest, pictures: (string | null)[]): Promise<Placed> {
  const [orderDetailImageUrl, receiptDetailImageUrl, productImageUrl] = await storePictures(pictures);
  try {
    const orderId = await createRuvoTandleOrder({
      ...request,
      orderDetailImageUrl,
      receiptDetailImageUrl,
      productImageUrl,
    });
    return { orderId };
  } catch (failure) {
    const isRefused = failure instanceof Refusal && Boolean(failure.reply.status);
    if (!isRefused) unanswered.set(request.trackingId, request);
    throw failure;
  }
}

/** With an inspection there are three pictures, without one there is none. */
async function storePictures(pictures: (string | null)[]): Promise<(string | null)[]> {
  const present = pictures.filter((picture) => picture !== null);
  if (present.length < pictures.length) return pictures;
  return storeFiles(0, present).catch((failure) => {
    throw failure.message ? failure : new Error('Failed to upload images');
  });
}
