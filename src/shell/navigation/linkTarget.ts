import { INVITE_LINK_HOST, SHARE_LINK_HOST } from '@/core/config/settings';
import { restaurantRoute } from '@/features/food/restaurantRoute';
import type { Target } from './navigationRef';

/** The screen that a shared link opens. Anything after the id is ignored. */
export function linkTarget(url: string): Target | undefined {
  const host = [SHARE_LINK_HOST, INVITE_LINK_HOST].find((name) => url.startsWith(`https://${name}/`));
  const [, kind, id] = /^https:\/\/[^/]+\/(restaurant|menu)\/(\d+)/.exec(url) ?? [];
  if (!host || !id) return undefined;
  return { name: kind === 'menu' ? 'MenuItemDetails' : restaurantRoute, params: { id: Number(id) } };
}
