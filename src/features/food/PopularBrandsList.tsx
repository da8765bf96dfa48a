/*
 * Shows restaurants handed over by the page before, without a request of its own. As the caller
 * may pass partial records, each one is completed with neutral values before a card draws it.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import noRestaurants from '@/assets/visuals/noRestaurants.webp';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { NearRestaurantCard } from './components/restaurants/NearRestaurantCard';
import { openRestaurant } from './openRestaurant';
import type { RestaurantSummary } from './types';

/** Lists the restaurants that were passed as parameter. */
export function PopularBrandsList() {
  const navigation = useAppNavigation();
  // Without a list in the parameters, the empty state is shown.
  const { restaurants = [] } = useParams('PopularBrandsList');
  const { bottom } = useSafeAreaInsets();
  return (
    <Container>
      <Header heading="Popular Brands" showBackIcon onBackPress={navigation.goBack} />
      <FlashList
        data={restaurants.map(completed)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Brand restaurant={item} />}
        ListEmptyComponent={
          <EmptyState
            picture={noRestaurants}
            title="No Popular Brands Found"
            text="There are no popular brands available at the moment. Please check back later."
          />
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    </Container>
  );
}

/** Unlike in other lists, a restaurant that is closed until further notice can be opened. */
function Brand({ restaurant }: { restaurant: RestaurantSummary }) {
  const navigation = useAppNavigation();
  // The profile picture is passed on under the name `headerImage`, which `openRestaurant` expects.
  const { id, profileUrl: headerImage, openingTime, isOpen, isTemporarilyClosed } = restaurant;
  const open = () =>
    openRestaurant(navigation, 'popular_brands_list_click', { id, headerImage, openingTime, isOpen });
  return (
    <NearRestaurantCard
      restaurant={restaurant}
      onPressClosed={isTemporarilyClosed === 1 ? undefined : open}
    />
  );
}

/**
 * Only the id is required: it is the key of the row and identifies the restaurant to open, so no
 * default could stand in for it.
 */
type HandedOver = Partial<RestaurantSummary> & { id: number };

/** Fills in the fields that the caller left out. */
function completed(restaurant: HandedOver): RestaurantSummary {
  // Drops null and undefined but keeps 0, false and empty text, which are real values. Without
  // this step a null would overwrite its default in the spread below: `{ id: 7, name: 'A', isOpen:
  // null }` keeps the name 'A' and gets `isOpen` 0.
  const known = Object.entries(restaurant).filter(([, value]) => value != null);
  return {
    id: restaurant.id,
    name: '',
    profileUrl: null,
    categoryName: '',
    categoryIcon: '',
    distance: '',
    distance_km: 0,
    deliveryCharges: 0,
    deliveryTime: null,
    avgRating: 0,
    deliveredOrdersCount: 0,
    discounts: '[]',
    isOpen: 0,
    isTemporarilyClosed: 0,
    closureType: null,
    openingTime: null,
    formattedOpeningTime: null,
    isNew: 0,
    isHomeChef: false,
    isFavorite: 0,
    fvrtId: null,
    ...Object.fromEntries(known),
  };
}

/**
 * `flexGrow` lets the content fill the list's height even when there are few rows or none. The
 * bottom inset is known only at run time and is added where the list is drawn.
 */
const styles = StyleSheet.create({ list: { flexGrow: 1, paddingTop: 12 } });
