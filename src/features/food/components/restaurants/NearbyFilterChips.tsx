import { FilterChip, FilterChips, SortChip } from '@/core/ui/FilterChips';

export type NearbyFilter = 'freeDelivery' | 'offers';

type Props = {
  /** Name of the chosen sort order, if any. */
  sortName?: string;
  filters: Record<NearbyFilter, boolean>;
  onSort: () => void;
  onToggle: (filter: NearbyFilter) => void;
};

export function NearbyFilterChips({ sortName, filters, onSort, onToggle }: Props) {
  return (
    <FilterChips>
      <SortChip sortName={sortName} onPress={onSort} />
      <FilterChip
        label="Free Delivery"
        isActive={filters.freeDelivery}
        onPress={() => onToggle('freeDelivery')}
      />
      <FilterChip
        label="Offers"
        isActive={filters.offers}
        onPress={() => onToggle('offers')}
        iconBefore="tag-outline"
      />
    </FilterChips>
  );
}
