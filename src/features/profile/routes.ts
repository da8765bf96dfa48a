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
    | { openFromProfile?: boolean; openFromCheckout?: boolean; showCurrentLocationOption?: boolean }
    | undefined;
  PickAddress: undefined;
  LocationSearch: undefined;
  AddressDetails: { address?: SavedAddress } | undefined;
};

export const profileScreens: Screens<ProfileRoutes> = {
  Address: lazyScreen(() => import('./Address').then((m) => m.Address)),
  PickAddress: lazyScreen(() => import('./PickAddress').then((m) => m.PickAddress)),
  AddressDetails: lazyScreen(() => import('./AddressDetails').then((m) => m.AddressDetails)),
  LocationSearch: lazyScreen(() => import('./LocationSearch').then((m) => m.LocationSearch)),
};
