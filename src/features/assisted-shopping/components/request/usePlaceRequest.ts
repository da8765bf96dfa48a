import { Refusal } from '@/core/api/Refusal';
import { storeFiles } from '@/core/api/uploadFiles';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { store, useAppDispatch } from '@/core/store/store';
import { useDialog } from '@/core/ui/DialogProvider';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { useOrderQuestions } from '@/features/checkout/useOrderQuestions';
import { fetchRuvoTandleOrders } from '../../ordersApi';
import { createRuvoTandleOrder } from '../../requestApi';
import type { AssistedShoppingRoutes } from '../../routes';
import type { RuvoTandleCreateRequest, RuvoTandleParcel } from '../../types';
import { picturesOf, toCreateRequest } from './requestRules';

type Sent = { request: RuvoTandleCreateRequest; answer: Promise<number | undefined> };

/**
 * Requests whose outcome the customer has not seen yet, by tracking number. Kept when the customer leaves the
 * checkout: they may arrive all the same.
 */
const unseen = new Map<string, Sent>();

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
  const { showConfirmationDialog } = useDialog();
  const { askToVerifyPhone } = useOrderQuestions();

  function place(isSure: boolean) {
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
        const sent = await findSent(draft.trackingId);
        const known = await findOngoing(draft.trackingId);
        if (known && !sent && !isSure) return whenInFront(() => askToRegisterAgain(draft.trackingId));
        const placed =
          known && sent
            ? { orderId: known.id, isOutdated: JSON.stringify(sent) !== JSON.stringify(draft) }
            : { orderId: await create(draft, pictures) };
        whenInFront(() => {
          // Otherwise the customer has begun another request.
          if (store.getState().helpStore !== request) return;
          unseen.delete(draft.trackingId);
          finish(placed);
        });
      } catch (failure) {
        const { message } = failure as Partial<Error>;
        whenInFront(() => showError(message || 'Failed to place order', { title: t('common.error') }));
      }
    });
  }

  const askToRegisterAgain = (trackingId: string) =>
    showConfirmationDialog({
      title: 'Already Registered',
      message: `A parcel with the tracking number ${trackingId} is already registered. Do you want to register it once more?`,
      confirmText: 'Register',
      onConfirm: () => place(true),
    });

  function finish({ orderId, isOutdated }: Placed) {
    dispatch(resetHelpStore());
    const open = (name: keyof AssistedShoppingRoutes, params: object) =>
      navigation.reset({ index: 1, routes: [{ name: 'Main' }, { name, params }] });
    if (!isOutdated) return open('OrderCompletion', { orderId, orderType: 'ruvotandle' });
    open('RuvoTandleOrderDetails', { id: orderId });
    const text = 'This parcel was registered before your changes. Please check its details.';
    showToast('info', 'Already Registered', text, 5000);
  }

  return { place: () => place(false), isPlacing: isRunning };
}

async function findOngoing(trackingId: string): Promise<RuvoTandleParcel | undefined> {
  const { data } = await fetchRuvoTandleOrders('on-going', 1, 50);
  return data?.records.find((order) => order.trackingId === trackingId);
}

/** An earlier request with this number that may have arrived unseen. */
async function findSent(trackingId: string): Promise<RuvoTandleCreateRequest | undefined> {
  const sent = unseen.get(trackingId);
  const isRefused = await sent?.answer.then(
    () => false,
    (failure) => failure instanceof Refusal && Boolean(failure.reply.status),
  );
  return isRefused ? undefined : sent?.request;
}

function create(request: RuvoTandleCreateRequest, pictures: (string | null)[]): Promise<number | undefined> {
  const answer = storePictures(pictures).then(
    ([orderDetailImageUrl, receiptDetailImageUrl, productImageUrl]) =>
      createRuvoTandleOrder({ ...request, orderDetailImageUrl, receiptDetailImageUrl, productImageUrl }),
  );
  unseen.set(request.trackingId, { request, answer });
  return answer;
}

/** With an inspection there are three pictures, without one there is none. */
async function storePictures(pictures: (string | null)[]): Promise<(string | null)[]> {
  const present = pictures.filter((picture) => picture !== null);
  if (present.length < pictures.length) return pictures;
  return storeFiles(0, present).catch((failure) => {
    throw failure.message ? failure : new Error('Failed to upload images');
  });
}
