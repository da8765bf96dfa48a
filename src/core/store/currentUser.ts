import { GUEST_ID } from './records';
import { store, useAppSelector } from './store';

/** Id of the signed-in user. `GUEST_ID` for guests, and while nobody is signed in. */
export function useUserId(): number {
  return useAppSelector(({ auth }) => auth.user?.id ?? GUEST_ID);
}

/** For what may go on after the next user has signed in, such as a payment. */
export const isSignedIn = (userId: number | undefined) => store.getState().auth.user?.id === userId;

/** Calls `react` whenever another user signs in, or the user signs out. */
export function onUserChange(react: (formerId: number | undefined) => void): void {
  let userId = store.getState().auth.user?.id;
  store.subscribe(() => {
    const formerId = userId;
    userId = store.getState().auth.user?.id;
    if (userId !== formerId) react(formerId);
  });
}

export function useIsGuest(): boolean {
  return useAppSelector(({ auth }) => auth.user?.id === GUEST_ID);
}
