import { isCancelledError, queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { printingFailure } from '@/core/api/printingFailure';
import { queryClient } from '@/core/api/queryClient';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { currentToast, hideToast } from '@/core/utils/showToast';

type Options<Request extends object, Price extends object> = {
  /**
   * Everything that decides the price. Each new request asks for a new price, and late answers to old ones are
   * ignored.
   */
  request: Request;
  /** Asks the backend. Null for a price that is fixed: then it is `initialPrice`. */
  ask: ((request: Request) => Promise<Price | null>) | null;
  /** What the customer pays. Without it, the answer counts as failed. */
  totalOf(price: Price): number | undefined;
  /** Shown until the first answer. */
  initialPrice: Price;
  /** Tells that there is no price. By default a toast. */
  tell?(failure: unknown): void;
  /** With this, a failure is told only when the customer presses the button. */
  isQuiet?: boolean;
  /** No price is asked for while the customer is still choosing, or once the purchase is made. */
  isPaused?: boolean;
};

/** Tells of a price that has changed right before its payment. */
export const newTotalText = (total: number | null | undefined) =>
  `The total has changed to ${ringgit(total)}.`;

/** The price of a purchase. All amounts on a screen come from its `price`. See the README. */
export function usePrice<Request extends object, Price extends object>(options: Options<Request, Price>) {
  const { request, ask, totalOf, initialPrice, isQuiet = false, isPaused = false } = options;
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const { tell = showFailure } = options;

  const query = queryOptions({
    queryKey: cacheKeys.price(request),
    async queryFn({ signal }) {
      try {
        const price = ask ? await printingFailure('calculating the price', ask(request)) : initialPrice;
        // Without a message, so that the customer reads the checkout's own words.
        if (!price || !Number.isFinite(totalOf(price))) throw new Error();
        return price;
      } catch (failure) {
        // Nobody waits for an overtaken price.
        if (!isQuiet && !signal.aborted) tellOrAskLater(failure);
        throw failure;
      }
    },
    gcTime: 0,
    retry: false,
  });
  const { data, isSuccess, isFetching, refetch } = useQuery({ ...query, enabled: !isPaused && ask !== null });
  const [last, setLast] = useState(initialPrice);
  if (data && data !== last) setLast(data);
  const price = ask ? (data ?? last) : initialPrice;
  const isReadable = useIsReadable(totalOf(price));
  const [isConfirming, setIsConfirming] = useState(false);

  /** Over another screen, nobody would know what has failed. */
  function tellOrAskLater(failure: unknown) {
    if (!navigation.isFocused()) return whenInFront(() => refetch({ cancelRefetch: false }));
    // The price is often asked for again because a purchase was refused, and that is what the customer must read.
    if (currentToast.get()?.type !== 'error') tell(failure);
  }

  function showFailure(failure: unknown) {
    showError(failureText(failure, 'Failed to calculate price'));
  }

  /**
   * For the button that shows the total: asks once more, and resolves with the price that the customer has just
   * confirmed. Null means that it has changed or is unknown, and the customer must press again.
   */
  async function confirmPrice(): Promise<Price | null> {
    if (!ask) return initialPrice;
    setIsConfirming(true);
    // An error of before would keep a new one silent.
    hideToast();
    try {
      const newest = await queryClient.fetchQuery(query);
      if (totalOf(newest) === totalOf(price)) return newest;
      whenInFront(() => showError(newTotalText(totalOf(newest)), { visibleFor: 4000 }));
    } catch (failure) {
      if (isQuiet && !isCancelledError(failure)) tell(failure);
    } finally {
      setIsConfirming(false);
    }
    return null;
  }

  return {
    price,
    isPending: isPaused || isFetching,
    /** Whether the last request was answered. */
    isKnown: isSuccess || ask === null,
    /** The button that pays waits for it. */
    isReadable,
    confirmPrice,
    isConfirming,
    refresh: refetch,
  };
}
