import { GUEST_ID } from './records';
import { useAppSelector } from './store';

/** Id of the signed-in user. `GUEST_ID` for guests, and while nobody is signed in. */
export function useUserId(): number {
  return useAppSelector(({ auth }) => auth.user?.id ?? GUEST_ID);
}

export function useIsGuest(): boolean {
  return useAppSelector(({ auth }) => auth.user?.id === GUEST_ID);
}
