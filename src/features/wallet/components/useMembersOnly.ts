import { useIsGuest } from '@/core/store/currentUser';
import { useAppNavigation } from '@/core/utils/routes';

/** Wraps a press handler: guests get the sign-in instead, because they have no wallet of their own. */
export function useMembersOnly() {
  const navigation = useAppNavigation();
  const isGuest = useIsGuest();
  return (act: () => void) => (isGuest ? () => navigation.navigate('AuthStack') : act);
}
