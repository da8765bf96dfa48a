import { draftIn, type ServiceDraft, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useParams } from '@/core/utils/routes';

/** The booking that the screen belongs to, and how to change it. `key` goes into the routes of its next steps. */
export function useDraft() {
  const { draft: key } = useParams('PreCheckout');
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ serviceCheckout }) => draftIn(serviceCheckout, key));
  const change = (details: Partial<ServiceDraft>) => dispatch(setServiceDetails({ draft: key, ...details }));
  return { key, draft, change };
}
