import type { LinkingOptions } from '@react-navigation/native';
import { INVITE_LINK_HOST, SHARE_LINK_HOST } from '@/core/config/settings';
import { print } from '@/core/utils/print';
import { restaurantRoute } from '@/features/food/restaurantRoute';
import { navigate, type Target } from './navigationRef';
import type { RootRoutes } from './rootRoutes';

/** The screen that a shared link points to. Whatever follows the number does not count. */
export function linkTarget(path: string): Target | undefined {
  const [, kind, id] = /^\/?(restaurant|menu)\/(\d+)/.exec(path) ?? [];
  if (!id) return undefined;
  return { name: kind === 'menu' ? 'MenuItemDetails' : restaurantRoute, params: { id: Number(id) } };
}

/**
 * Links go through the navigation queue, never into the container's own state: a link that starts the app
 * would otherwise overtake the start-up decision. The browser's address bar shows no screen.
 */
export const linking: LinkingOptions<RootRoutes> = {
  prefixes: [`https://${INVITE_LINK_HOST}`, `https://${SHARE_LINK_HOST}`],
  getStateFromPath(path) {
    print('Universal Link / Deep Link received', path);
    const target = linkTarget(path);
    if (target) navigate(target);
    return undefined;
  },
  getPathFromState: () => '/',
};
