import { showError } from '@/core/utils/showError';
import { hideToast } from '@/core/utils/showToast';

/** Says what is wrong with a form, if anything. Otherwise the last fault goes, or it would stand over the next page. */
export function tellFault(fault: string | undefined): boolean {
  if (fault) showError(fault);
  else hideToast();
  return fault !== undefined;
}
