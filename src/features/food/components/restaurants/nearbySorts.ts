/** Sort orders, with the names that the backend knows. It cannot sort by orders yet. */
export const nearbySortOptions = [
  { id: 'default', name: 'Default', sortBy: 'default' },
  { id: 'distance', name: 'Delivery distance', sortBy: 'distance' },
  { id: 'rating', name: 'Rating', sortBy: 'rating' },
  { id: 'deliveryTime', name: 'Delivery time', sortBy: 'delivery_time' },
  { id: 'priceHighToLow', name: 'Orders by high to low', sortBy: 'default' },
  { id: 'newest', name: 'Newest first', sortBy: 'newest_first' },
  { id: 'popular', name: 'Most popular', sortBy: 'most_popular' },
] as const;

export type NearbySort = (typeof nearbySortOptions)[number]['id'];

export function mapSortToApiFormat(sort: NearbySort | null | undefined): string {
  return nearbySortOptions.find(({ id }) => id === sort)?.sortBy ?? 'default';
}
