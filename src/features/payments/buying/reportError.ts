import { logException } from '@/core/api/logException';
import { Refusal } from '@/core/api/Refusal';

/** Reports what went wrong in the app itself. Failed requests are reported already. */
export function reportError(failure: unknown): void {
  if (!(failure instanceof Error) || failure instanceof Refusal || 'config' in failure) return;
  logException(failure.message, { stack: failure.stack });
}
