import { useAppNavigation } from '@/core/utils/routes';
import type { MarketplaceTabs } from './routes';

/**
 * Opens a tab of the marketplace from its tabs or from a screen above them. The tabs stay as they were left:
 * a plain `navigate` from above would open a second marketplace.
 */
export function useOpenTab() {
  const navigation = useAppNavigation();
  return (screen: keyof MarketplaceTabs) => navigation.popTo('MarketplaceBottom', { screen });
}
