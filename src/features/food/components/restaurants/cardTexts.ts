import { colors } from '@/core/config/theme';
import { ringgit } from '@/core/utils/money';
import { safeParse } from '@/core/utils/safeParse';
import type { RestaurantDiscount, RestaurantSummary } from '../../types';

type Closure = {
  text: string;
  /** Whether it takes orders for later. If not, the card does not open it. */
  takesLaterOrders: boolean;
};
type OpenState = Pick<
  RestaurantSummary,
  'isOpen' | 'isTemporarilyClosed' | 'closureType' | 'formattedOpeningTime'
>;

const CLOSED = 'Temporarily Closed';

/** Why a restaurant takes no orders at the moment; undefined while it does. */
export function closureOf(restaurant: OpenState): Closure | undefined {
  const { isOpen, isTemporarilyClosed, closureType, formattedOpeningTime } = restaurant;
  if (isTemporarilyClosed === 1) return { text: CLOSED, takesLaterOrders: false };
  if (isOpen !== 0) return undefined;
  if (closureType === 'close_until_reopen') return { text: CLOSED, takesLaterOrders: false };
  // The backend sends this when the opening time is unknown.
  if (formattedOpeningTime === 'Temporarily closed') return { text: CLOSED, takesLaterOrders: true };
  const lead = closureType === 'busy_now' ? 'Busy till' : 'Opens at';
  return { text: `${lead} ${formattedOpeningTime ?? ''}`, takesLaterOrders: true };
}

export function ratingText(
  restaurant: Pick<RestaurantSummary, 'avgRating' | 'deliveredOrdersCount'>,
): string {
  const { avgRating, deliveredOrdersCount } = restaurant;
  const rating = avgRating > 0 && `⭐️ ${avgRating.toFixed(1)}`;
  const orders = deliveredOrdersCount > 0 && formatOrderCount(deliveredOrdersCount);
  return [rating, orders].filter(Boolean).join(' · ');
}

export function formatOrderCount(count: number): string {
  if (count >= 1000) return '1k+ orders';
  if (count >= 100) return '100+ orders';
  if (count >= 50) return '50+ orders';
  if (count >= 10) return '10+ orders';
  return count === 1 ? '1 order' : `${count} orders`;
}

/** The delivery fee as a tag; undefined while it is unknown. */
function deliveryOffer(
  offers: RestaurantDiscount[],
  deliveryCharges: number | null | undefined,
): { title: string; isFree: boolean } | undefined {
  const free = offers.find(({ type }) => type === 'free_delivery');
  if (free || deliveryCharges === 0) return { title: free?.title || 'Free Delivery', isFree: true };
  if (!deliveryCharges) return undefined;
  return { title: `${ringgit(deliveryCharges)} Delivery Fee`, isFree: false };
}

/** Tags on a restaurant's card: the delivery first, then all other offers that have a title. */
export function offerTags(
  discounts: string | null | undefined,
  deliveryCharges: number | null | undefined,
): string[] {
  const offers = safeParse<RestaurantDiscount>(discounts);
  const others = offers.filter(({ type }) => type !== 'free_delivery');
  return [deliveryOffer(offers, deliveryCharges), ...others].flatMap((offer) => offer?.title || []);
}

type Highlight = { title: string; color: string };

/** Tags on a weekly highlight: the delivery, then the first offer of each kind. */
export function highlightTags({
  discounts,
  deliveryCharges,
}: Partial<Pick<RestaurantSummary, 'discounts' | 'deliveryCharges'>>): Highlight[] {
  const offers = safeParse<RestaurantDiscount>(discounts);
  const delivery = deliveryOffer(offers, deliveryCharges ?? 0);
  const first = (wanted: RestaurantDiscount['type']) => offers.find(({ type }) => type === wanted)?.title;
  const tags = [
    { title: delivery?.title, color: delivery?.isFree ? colors.primary : colors.purple },
    { title: first('discount'), color: colors.purple },
    { title: first('price_off'), color: colors.darkGreen },
    { title: first('menu_discount'), color: colors.warning },
  ];
  return tags.flatMap(({ title, color }) => (title ? { title, color } : []));
}
