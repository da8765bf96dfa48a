import type { Screens } from '@/core/utils/routes';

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
  AddressDetails: { address?: unknown } | undefined;
};

export const profileScreens: Screens<ProfileRoutes> = {};
