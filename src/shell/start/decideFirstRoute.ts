import { apiEndpoints } from '@/core/api/endpoints';
import { isNetworkError } from '@/core/api/isNetworkError';
import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { getNetworkState } from '@/core/platform/network';
import { storage } from '@/core/platform/storage';
import {
  setAppCountryCode,
  setBlockedReason,
  setLastOrderRating,
  setSettings,
  setUser,
  setWhatsNew,
} from '@/core/store/authSlice';
import { GUEST_ID, type User } from '@/core/store/records';
import { GUEST_PLACE, setDeliveryPlace } from '@/core/store/setDeliveryPlace';
import { store } from '@/core/store/store';
import { ensureAppCountryStored } from '@/core/utils/appCountry';

export type SignedInRoute = 'AuthStack' | 'Main' | 'Block' | 'OrderRating' | 'Update';
export type FirstRoute = SignedInRoute | 'NoInternet' | 'OnBoard';

const { dispatch } = store;

/** The first screen of this start of the app. Every failure has its screen too. */
export async function decideFirstRoute(): Promise<FirstRoute> {
  try {
    await new Promise((resolve) => setTimeout(resolve, 300));
    if ((await getNetworkState()).isConnected === false) return 'NoInternet';
    dispatch(setAppCountryCode(await ensureAppCountryStored()));

    const isFirstLaunch = await storage.getValue('isFirstLaunch');
    if (isFirstLaunch === null || isFirstLaunch === true) {
      await storage.setValue('isFirstLaunch', false);
      return 'OnBoard';
    }
    return await restoreSession();
  } catch (error) {
    return isNetworkError(error) ? 'NoInternet' : 'AuthStack';
  }
}

/** Puts the stored user, as the backend knows them now, into the store and tells where they go on. */
export async function restoreSession(): Promise<SignedInRoute> {
  const [token, user] = await Promise.all([
    storage.getValue<string>('token'),
    storage.getValue<User>('user'),
  ]);
  if (!token || !user?.id) return 'AuthStack';
  return user.id === GUEST_ID ? enterAsGuest(user) : enterAsUser(user.id, token);
}

async function enterAsGuest(guest: User): Promise<SignedInRoute> {
  const settings = await apiEndpoints.details.userSettings(GUEST_ID);
  if (!settings.data) return 'AuthStack';
  dispatch(setUser(guest));
  dispatch(setSettings(settings.data));
  setDeliveryPlace(GUEST_PLACE);
  return 'Main';
}

async function enterAsUser(id: number, storedToken: string): Promise<SignedInRoute> {
  const [details, settings] = await Promise.all([
    apiEndpoints.details.userDetails(id),
    apiEndpoints.details.userSettings(id),
  ]);
  if (!details.data || !settings.data) return 'AuthStack';
  const token = details.data['auth-token'] || storedToken;
  const user: User = { ...details.data, 'auth-token': token };
  await storage.setValue('user', user);
  await storage.setValue('token', token);
  dispatch(setUser(user));
  dispatch(setSettings(settings.data));
  setDeliveryPlace(user);

  if (user.isBlocked === 1) {
    dispatch(setBlockedReason(user.blockedReason ?? ''));
    return 'Block';
  }
  if (settings.data.lastOrderRating) {
    dispatch(setLastOrderRating(settings.data.lastOrderRating));
    return 'OrderRating';
  }
  await updateDeviceProperties(id);
  const update = await apiEndpoints.details.checkUpdate(id);
  if (!update?.showUpdatePopup) return 'Main';
  dispatch(setWhatsNew(update.whatsNew));
  return 'Update';
}
