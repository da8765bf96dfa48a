import type { OrderIdentity } from '@/core/store/checkoutSlice';
import { lazyScreen } from '@/core/ui/lazyScreen';
import type { Screens } from '@/core/utils/routes';
import type { SavedAddress } from './types';

export type ProfileRoutes = {
  Favourite: undefined;
  ChangeLanguage: undefined;
  Notifications: undefined;
  EditProfile: undefined;
  ChangePassword: undefined;
  Address:
    | {
        openFromProfile?: boolean;
        /** The order that the address is for, if a checkout has opened the list. */
        openFromCheckout?: OrderIdentity;
        showCurrentLocationOption?: boolean;
      }
    | undefined;
  PickAddress: undefined;
  LocationSearch: undefined;
  AddressDetails: { address?: SavedAddress } | undefined;
};

export const profileScreens: Screens<ProfileRoutes> = {
  Favourite: lazyScreen(() => import('./Favourite').then((m) => m.Favourite)),
  ChangeLanguage: lazyScreen(() => import('./ChangeLanguage').then((m) => m.ChangeLanguage)),
  Notifications: lazyScreen(() => import('./Notifications').then((m) => m.Notifications)),
  EditProfile: lazyScreen(() => import('./EditProfile').then((m) => m.EditProfile)),
  ChangePassword: lazyScreen(() => import('./ChangePassword').then((m) => m.ChangePassword)),
  Address: lazyScreen(() => import('./Address').then((m) => m.Address)),
  PickAddress: lazyScreen(() => import('./PickAddress').then((m) => m.PickAddress)),
  AddressDetails: lazyScreen(() => import('./AddressDetails').then((m) => m.AddressDetails)),
  LocationSearch: lazyScreen(() => import('./LocationSearch').then((m) => m.LocationSearch)),
};
