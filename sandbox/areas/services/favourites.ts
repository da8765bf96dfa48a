import { call } from '../../core/calls';
import { type Item, Records } from '../../core/records';
import { services } from './services';

type Favourite = Item & { userId: number; serviceId: number };

const favourites = new Records<Favourite>('serviceFavourites');
for (const serviceId of [2, 31, 50]) favourites.add({ userId: 7, serviceId });

/** The customer's mark, in the form of the service records. */
export function favouriteMark(serviceId: number, userId: number) {
  const favourite = favouriteOf(serviceId, userId);
  return { isFavourite: favourite ? 1 : 0, favouriteId: favourite?.id ?? null };
}

function favouriteOf(serviceId: number, userId: number): Favourite | undefined {
  return favourites.all(userId).find((favourite) => favourite.serviceId === serviceId);
}

call<{ serviceId: number }>('POST /service/provider/favorites/create', 'guest', ({ user, body }) => {
  const { id: serviceId } = services.get(body.serviceId, user.id);
  const { id } = favouriteOf(serviceId, user.id) ?? favourites.add({ userId: user.id, serviceId });
  return { id };
});

call('DELETE /service/provider/favorites/delete/:favouriteId', 'guest', ({ user, params }) =>
  favourites.remove(favourites.get(params.favouriteId, user.id).id),
);
