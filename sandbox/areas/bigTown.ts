/*
 * Adds two control commands that multiply existing records for one customer. The first goes
 * through the restaurants, services, top-up products and warehouses in turn and stores copies
 * under the given userId, with names and places worked out from the index alone. The second fills
 * up the menu of one restaurant with dishes from the others. Nothing is random, so the same models
 * give the same names and places.
 */
import { command } from '../core/controlDoor';
import { TOWN_CENTRE } from '../core/places';
import { warehouses } from './assistedShopping/lookups';
import { products } from './bills/products';
import { dishes, menuOf } from './menus/dishes';
import { type Restaurant, restaurants } from './restaurants/restaurants';
import { type Service, services } from './services/services';

/**
 * For speed tests: many restaurants, services, billing products and collection points, and long menus. Only one
 * customer sees them.
 */
const RESTAURANTS = 500;
const SERVICES = 500;
const PLUMBING_SERVICES = 300;
const DISHES = 200;
const COUNTRIES = 200;
const PREPAID_PROVIDERS = 300;
const COLLECTION_POINTS = 100;

const owners = [
  'Abang Mat',
  'Ah Keong',
  'Auntie Lim',
  'Bonda',
  'Bu Ratna',
  'Che Wan',
  'Cik Ani',
  'Haji Osman',
  'Kak Ros',
  'Kumar',
  'Mak Cik Jah',
  'Makcik Senah',
  'Nenek',
  'Pak Cik Lan',
  'Pak Samad',
  'Sister Mary',
  'Tok Aba',
  'Uncle Raju',
  'Uncle Tan',
  'Wak Doyok',
];

command<{ userId: number }>('POST /bigTown', ({ body: { userId } }) => {
  const models = restaurants.all();
  for (let index = 0; index < RESTAURANTS; index++) {
    const model = models[index % models.length];
    // The owner changes once all models have had a turn. With 10 models, copies 0 to 9 belong to
    // the first owner and 10 to 19 to the second, so a name repeats only after all 20 owners.
    const owner = owners[Math.floor(index / models.length) % owners.length];
    addRestaurantLike(model, {
      userId,
      name: `${model.menuDescription.split(',')[0]} ${owner}`,
      ...placeOf(index),
    });
  }
  addServices(userId);
  addProducts(userId);
  addCollectionPoints(userId);
});

/** In the first city, with those that it has. */
function addCollectionPoints(userId: number): void {
  const models = warehouses.all().filter(({ cityId }) => cityId === 1);
  // Starts at the number already there, so the city ends up with 100 points in all, and gets none
  // if it has that many. At least one must exist to lend its address.
  for (let index = models.length; index < COLLECTION_POINTS; index++) {
    const { lat, lng } = placeOf(index);
    const { address } = models[index % models.length];
    const point = { address: `Lot ${index}, ${address}`, lat: String(lat), lng: String(lng), isEnabled: 1 };
    warehouses.add({ ...point, userId, cityId: 1 });
  }
}

/** For top-ups. */
function addProducts(userId: number): void {
  const models = { international: COUNTRIES, prepaid: PREPAID_PROVIDERS };
  for (const [kind, count] of Object.entries(models)) {
    const model = products.all().find((product) => product.kind === kind);
    // A kind without any product to copy is skipped.
    if (!model) continue;
    for (let index = 1; index <= count; index++) {
      products.add({ ...model, userId, name: `${model.name} ${index}` });
    }
  }
}

function addServices(userId: number): void {
  const isPlumbing = ({ categoryId }: Service) => categoryId === 1;
  const plumbing = services.all().filter(isPlumbing);
  const others = services.all().filter((service) => !isPlumbing(service));
  for (let index = 0; index < SERVICES; index++) {
    // The first 300 copies are plumbing services and the other 200 come from the remaining
    // categories.
    const models = index < PLUMBING_SERVICES ? plumbing : others;
    const model = models[index % models.length];
    const owner = owners[Math.floor(index / models.length) % owners.length];
    services.add({ ...model, userId, name: `${model.name} by ${owner}` });
  }
}

function addRestaurantLike(model: Restaurant, fields: Partial<Restaurant> & { userId: number }): void {
  // The restaurant goes in first, because its dishes need the new id.
  const { id } = restaurants.add({ ...model, ...fields });
  for (const dish of menuOf(model.id)) dishes.add({ ...dish, restaurantId: id, userId: fields.userId });
}

/** In a spiral around the centre, up to nine kilometres away. */
function placeOf(index: number) {
  // The square root keeps the places evenly dense, as the area of a circle grows with the square
  // of its radius. Index 124 lies 0.04 degrees out, and index 499 the full 0.08.
  const degrees = 0.08 * Math.sqrt((index + 1) / RESTAURANTS);
  // In radians, about 137.5 degrees, so places that follow each other lie in different directions.
  const angle = index * 2.4;
  return {
    lat: TOWN_CENTRE.lat + degrees * Math.sin(angle),
    lng: TOWN_CENTRE.lng + degrees * Math.cos(angle),
  };
}

command<{ userId: number; restaurantId: number }>('POST /bigMenu', ({ body: { userId, restaurantId } }) => {
  // A menu of 60 dishes gets 140 more, or as many as the other restaurants can lend.
  const missing = DISHES - menuOf(restaurantId, userId).length;
  const others = dishes.all().filter((dish) => dish.isActive && dish.restaurantId !== restaurantId);
  for (const dish of others.slice(0, missing))
    dishes.add({ ...dish, restaurantId, userId, isPopular: false });
});
