/*
 * Joins the picture tables into one map, from a folder to its file names and from a file name to
 * the description of its picture. Tables for the app's own assets go in as they stand. Those for
 * the sandbox are first gathered by kind, and each kind then becomes a folder of its own.
 */
import { app, signs } from './app.mjs';
import { announcements, banners, brands, foodTags, restaurantTypes, reviewTags } from './browse.mjs';
import { dishes, reviewPhotos } from './dishes.mjs';
import { marketplace } from './marketplace.mjs';
import { fixedNames, payments, vouchers } from './money.mjs';
import { operatorServices } from './operatorServices.mjs';
import { people } from './people.mjs';
import { restaurantSigns, restaurants } from './restaurants.mjs';
import { screens } from './screens.mjs';
import { certificates, serviceSubcategories, services } from './serviceScenes.mjs';
import { billers, countries, photos, serviceCategories, vehicles } from './services.mjs';
import { welcome } from './welcome.mjs';

/** Pictures that the sandbox serves, by kind. All are WebP, so their tables name them without the ending. */
export const served = {
  dishes,
  restaurants,
  'restaurant-signs': restaurantSigns,
  'restaurant-types': restaurantTypes,
  'food-tags': foodTags,
  'review-tags': reviewTags,
  'review-photos': reviewPhotos,
  brands,
  banners,
  announcements,
  people,
  payments,
  vouchers,
  vehicles,
  'service-categories': serviceCategories,
  'service-subcategories': serviceSubcategories,
  services,
  certificates,
  'operator-services': operatorServices,
  billers,
  countries,
  photos,
};

/**
 * Builds a new table, so the names in served stay bare. A key that already had an ending would get
 * a second one: cash.png would become cash.png.webp.
 */
const webp = (pictures) =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`${name}.webp`, picture]));

/**
 * Keys of served become folder names: payments with cash gives sandbox/pictures/payments and
 * cash.webp. In visuals, a screen replaces a sign of the same name, because it is spread later.
 */
export const folders = {
  'src/assets/app': app,
  'src/assets/visuals': { ...signs, ...screens },
  'src/assets/welcome': welcome,
  'src/assets/marketplace': marketplace,
  'sandbox/pictures': fixedNames,
  ...Object.fromEntries(
    Object.entries(served).map(([kind, pictures]) => [`sandbox/pictures/${kind}`, webp(pictures)]),
  ),
};
