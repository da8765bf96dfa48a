import { type Action, combineReducers } from '@reduxjs/toolkit';
import { addressReducer } from './addressSlice';
import { authReducer } from './authSlice';
import { categoriesReducer } from './categoriesSlice';
import { chatReducer } from './chatSlice';
import { checkoutReducer } from './checkoutSlice';
import { courierRatingsReducer } from './courierRatingsSlice';
import { favouritesReducer } from './favouritesSlice';
import { helpStoreReducer } from './helpStoreSlice';
import { languageReducer } from './languageSlice';
import { lastLocationReducer } from './lastLocationSlice';
import { marketplaceReducer } from './marketplaceSlice';
import { onDemandParcelReducer } from './onDemandParcelSlice';
import { providerAvailabilityReducer } from './providerAvailabilitySlice';
import { serviceCheckoutReducer } from './serviceCheckoutSlice';
import { serviceFavouritesReducer } from './serviceFavouritesSlice';
import { socketReducer } from './socketSlice';

const slicesReducer = combineReducers({
  auth: authReducer,
  socket: socketReducer,
  language: languageReducer,
  address: addressReducer,
  checkout: checkoutReducer,
  onDemandParcel: onDemandParcelReducer,
  lastLocation: lastLocationReducer,
  categories: categoriesReducer,
  favourites: favouritesReducer,
  marketplace: marketplaceReducer,
  chat: chatReducer,
  serviceCheckout: serviceCheckoutReducer,
  serviceFavourites: serviceFavouritesReducer,
  helpStore: helpStoreReducer,
  providerAvailability: providerAvailabilityReducer,
  courierRatings: courierRatingsReducer,
});

export type RootState = ReturnType<typeof slicesReducer>;

/** When the user changes or signs out, everything starts over except the slices that belong to no user. */
export function rootReducer(state: RootState | undefined, action: Action): RootState {
  const next = slicesReducer(state, action);
  const formerId = state?.auth.user?.id;
  if (formerId === undefined || formerId === next.auth.user?.id) return next;
  const { auth, socket, language, categories } = next;
  const kept: Partial<RootState> = { auth, socket, language, categories };
  return slicesReducer(kept, { type: 'userChanged' });
}
