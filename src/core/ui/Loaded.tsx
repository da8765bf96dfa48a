import type { ReactElement, ReactNode } from 'react';
import { isNetworkError } from '@/core/api/isNetworkError';
import { ActivityLoaderAnimation } from './ActivityLoaderAnimation';
import { LoadError } from './LoadError';

type Props<Data> = {
  query: { data: Data; isFetching: boolean; isError: boolean; error: unknown; refetch: () => unknown };
  /** Says what could not be loaded. Give an element to show something else than `LoadError`. */
  failed: string | ReactElement;
  retryText?: string;
  /** Shown while loading, instead of the app's loader. */
  skeleton?: ReactElement;
  /**
   * After a failed reload, shows the error instead of a record that may have changed. Not when there was no connection:
   * then the customer may need what the page says, such as a PIN.
   */
  mustBeCurrent?: boolean;
  children: (data: NonNullable<Data>) => ReactNode;
};

/** The content of a screen that shows one record: the record, or a loader, or an error with a retry. */
export function Loaded<Data>({ query, failed, retryText, skeleton, mustBeCurrent, children }: Props<Data>) {
  const { data, isFetching, isError, error, refetch } = query;
  if (data && !(mustBeCurrent && isError && !isNetworkError(error))) return children(data);
  if (isFetching) return skeleton ?? <ActivityLoaderAnimation />;
  if (typeof failed !== 'string') return failed;
  return <LoadError message={failed} retryText={retryText} onRetry={refetch} />;
}
