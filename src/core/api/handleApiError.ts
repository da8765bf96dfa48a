import { type ErrorToastOptions, showError } from '@/core/utils/showError';
import { isNetworkError } from './isNetworkError';
import type { ApiResponse, RequestFailure } from './types';

/** Shows a toast that says why a request failed. */
export function handleApiError(failure: unknown, fallback: string, options?: ErrorToastOptions): void {
  showError(textOf(failure) || fallback, options);
}

function textOf(failure: unknown): string | undefined {
  // A gateway in front of the backend may answer with an HTML page, which tells users nothing.
  if (typeof failure === 'string') return failure.trimStart().startsWith('<') ? undefined : failure;
  const { message, response } = (failure ?? {}) as Partial<RequestFailure>;
  if (response?.status === 429) return 'Too many requests. Please try again later.';
  if (isNetworkError(failure)) return 'Please check your internet connection.';
  // A fault in the app, described for developers.
  if (failure instanceof TypeError || failure instanceof RangeError) return undefined;
  return (response?.data as ApiResponse | undefined)?.message || message;
}
