import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';

/** Wraps a press handler: guests get the sign-in instead, because they have no wallet of their own. */
export function useMembersOnly() {
  const navigation = useAppNavigation();
  const isGuest = useAppSelector(({ auth }) => auth.user?.id === GUEST_ID);
  return (act: () => void) => (isGuest ? () => navigation.navigate('AuthStack') : act);
}
