import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';

/** Guests share one account: what they would do with money leads them to the sign-in instead. */
export function useMembersOnly() {
  const navigation = useAppNavigation();
  const isGuest = useAppSelector(({ auth }) => auth.user?.id === GUEST_ID);
  return (act: () => void) => (isGuest ? () => navigation.navigate('AuthStack') : act);
}
