import { isNetworkError } from '@/core/api/isNetworkError';
import { post } from '@/core/api/requests';
import { updateDeviceProperties } from '@/core/api/updateDeviceProperties';
import { getNetworkState } from '@/core/platform/network';
import { storage } from '@/core/platform/storage';
import { setAppCountryCode, setBlockedReason, setLastOrderRating, setWhatsNew } from '@/core/store/authSlice';
import { GUEST_ID, type User } from '@/core/store/records';
import { store } from '@/core/store/store';
import { ensureAppCountryStored } from '@/core/utils/appCountry';
import { getOfflineStatus } from '@/core/utils/getOfflineStatus';
import { loadGuestSession, loadSession, openSession, type Session } from '@/features/auth/session';

export type SignedInRoute = 'AuthStack' | 'Main' | 'Block' | 'OrderRating' | 'Update';
export type FirstRoute = SignedInRoute | 'NoInternet' | 'OnBoard';

const { dispatch } = store;

/** Finds the first screen for this start of the app. Never rejects. */
export async function decideFirstRoute(): Promise<FirstRoute> {
  try {
    await new Promise((resolve) => setTimeout(resolve, 300));
    if (getOfflineStatus(await getNetworkState())) return 'NoInternet';

    // If the entry cannot be read, there is one: this is not the first launch.
    const isFirstLaunch = await storage.getValue('isFirstLaunch').catch(() => false);
    if (isFirstLaunch === null || isFirstLaunch === true) {
      await storage.keepValue('isFirstLaunch', false);
      return 'OnBoard';
    }
    return await restoreSession();
  } catch (error) {
    return isNetworkError(error) ? 'NoInternet' : 'AuthStack';
  }
}

/** Signs the stored user in again with fresh data. Returns the screen to continue with. */
export async function restoreSession(): Promise<SignedInRoute> {
  const [token, user] = await Promise.all([
    storage.getValue<string>('token'),
    storage.getValue<User>('user'),
  ]);
  if (!token || !user?.id) return 'AuthStack';
  dispatch(setAppCountryCode(await ensureAppCountryStored()));
  const session = await (user.id === GUEST_ID ? loadGuestSession(user) : loadSession(user.id));
  await openSession(session);
  return user.id === GUEST_ID ? 'Main' : nextStep(session);
}

/** A screen that the user must see before Home, if any. */
async function nextStep({ user, settings }: Session): Promise<SignedInRoute> {
  if (user.isBlocked === 1) {
    dispatch(setBlockedReason(user.blockedReason ?? ''));
    return 'Block';
  }
  if (settings.lastOrderRating) {
    dispatch(setLastOrderRating(settings.lastOrderRating));
    return 'OrderRating';
  }
  await updateDeviceProperties(user.id);
  const update = await checkUpdate(user.id);
  if (!update?.showUpdatePopup) return 'Main';
  dispatch(setWhatsNew(update.whatsNew ?? ''));
  return 'Update';
}

type UpdateCheck = { result: { showUpdatePopup: boolean; whatsNew: string | null } };

async function checkUpdate(userId: number) {
  const reply = await post<UpdateCheck>('/settings/app/showUpdatePage', { userId }, { anyStatus: true });
  return reply.data?.result;
}
