/*
 * Keeps the restaurants that customers have marked, and adds, removes and lists these marks. Both
 * the marking route and `favouriteMark` look for a mark through `favouriteOf`, so lists, details
 * and this route agree on what is marked.
 */
import { call, paged } from '../../core/calls';
import { type Item, Records } from '../../core/records';
import { kmFromCentre, openState, restaurants } from './restaurants';

type Favourite = Item & { userId: number; restaurantId: number };

const favourites = new Records<Favourite>('favourites');
// The list is sent in reverse, so customer 7 sees 43 first and 50 last.
for (const restaurantId of [50, 64, 43]) favourites.add({ userId: 7, restaurantId });

/** The customer's mark, in the form of the restaurant records. */
export function favouriteMark(restaurantId: number, userId: number) {
  const favourite = favouriteOf(restaurantId, userId);
  // `fvrtId` is the id of the mark, not of the restaurant. The route for deleting needs it.
  return { isFavorite: favourite ? 1 : 0, fvrtId: favourite?.id ?? null };
}

function favouriteOf(restaurantId: number, userId: number): Favourite | undefined {
  return favourites.all(userId).find((favourite) => favourite.restaurantId === restaurantId);
}

call<{ restaurantId: number }>('POST /restaurant/favorites/create', 'guest', ({ user, body }) => {
  const { id: restaurantId } = restaurants.get(body.restaurantId, user.id);
  // Marking twice returns the first mark's id and adds no second row.
  const { id } = favouriteOf(restaurantId, user.id) ?? favourites.add({ userId: user.id, restaurantId });
  return { id };
});

// The mark is looked up with the customer's own id first, so another customer's mark is not
// removed.
call('DELETE /restaurant/favorites/delete/:favouriteId', 'guest', ({ user, params }) =>
  favourites.remove(favourites.get(params.favouriteId, user.id).id),
);

// Lists the marks of the account that asks, whatever `userId` is in the path.
call('GET /restaurant/favorites/getByUserId/:userId/:limit/:page', 'guest', ({ user, params }) =>
  paged(favourites.all(user.id).reverse(), params, ({ id, restaurantId }) => {
    const restaurant = restaurants.get(restaurantId, user.id);
    const { name, profileUrl, menuDescription, avgRating } = restaurant;
    const { openingTime, isOpen } = openState(restaurant);
    const distance = kmFromCentre(restaurant);
    return {
      id,
      restaurantId,
      name,
      profileUrl,
      menuDescription,
      avgRating,
      distance,
      openingTime,
      isOpen,
    };
  }),
);
