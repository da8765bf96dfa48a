import { Refusal } from '@/core/api/Refusal';
import { storeFiles } from '@/core/api/uploadFiles';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { store, useAppDispatch } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { fetchRuvoTandleOrders } from '../../ordersApi';
import { createRuvoTandleOrder } from '../../requestApi';
import type { RuvoTandleCreateRequest } from '../../types';
import { picturesOf, toCreateRequest } from './requestRules';

/**
 * Tracking numbers of requests that may have arrived although their answer got lost. Kept when the customer
 * leaves the checkout.
 */
const unanswered = new Set<string>();

/** Uploads the pictures, places the request in progress, and opens its completion screen. */
export function usePlaceRequest() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showSnackbar } = useSnackbar();
  const { isRunning, run } = useOneRun();

  function place(): void {
    const request = store.getState().helpStore;
    const pictures = picturesOf(request);
    const draft = toCreateRequest(request, pictures);
    if (!draft) {
      showSnackbar({ children: 'Please complete all required fields', duration: 3000 });
      return;
    }
    run(async () => {
      try {
        const orderId = (await findPlaced(draft.trackingId)) ?? (await create(draft, pictures));
        if (store.getState().helpStore !== request) return;
        dispatch(resetHelpStore());
        const completion = { name: 'OrderCompletion', params: { orderId, orderType: 'ruvotandle' } } as const;
        navigation.reset({ index: 1, routes: [{ name: 'Main' }, completion] });
      } catch (failure) {
        const { message } = failure as Partial<Error>;
        showToast('error', t('common.error'), message || 'Failed to place order');
      }
    });
  }

  return { place, isPlacing: isRunning };
}

/** The order of an earlier press whose answer got lost. */
async function findPlaced(trackingId: string): Promise<number | undefined> {
  if (!unanswered.has(trackingId)) return undefined;
  const { data } = await fetchRuvoTandleOrders('on-going', 1, 50);
  const placed = data?.records.find((order) => order.trackingId === trackingId);
  unanswered.delete(trackingId);
  return placed?.id;
}

async function create(
  request: RuvoTandleCreateRequest,
  pictures: (string | null)[],
): Promise<number | undefined> {
  const [orderDetailImageUrl, receiptDetailImageUrl, productImageUrl] = await storePictures(pictures);
  try {
    return await createRuvoTandleOrder({
      ...request,
      orderDetailImageUrl,
      receiptDetailImageUrl,
      productImageUrl,
    });
  } catch (failure) {
    const isRefused = failure instanceof Refusal && Boolean(failure.reply.status);
    if (!isRefused) unanswered.add(request.trackingId);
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
