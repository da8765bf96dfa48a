import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { areaTab, areaTabs } from '@/core/ui/areaTabs';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { Marketplace } from './Marketplace';
import { MarketplaceCart } from './MarketplaceCart';
import { MarketplaceOrders } from './MarketplaceOrders';
import { MarketplaceSearch } from './MarketplaceSearch';
import type { MarketplaceTabs } from './routes';

const Tabs = createBottomTabNavigator<MarketplaceTabs>();

export function MarketplaceBottomTabNavigator() {
  return (
    <Tabs.Navigator {...areaTabs} tabBar={(props) => <CustomTabBar {...props} />}>
      <Tabs.Screen name="MarketplaceHome" component={Marketplace} options={areaTab('Home', 'home')} />
      <Tabs.Screen
        name="MarketplaceSearch"
        component={MarketplaceSearch}
        options={areaTab('Search', 'magnify')}
      />
      <Tabs.Screen name="MarketplaceCart" component={MarketplaceCart} options={areaTab('Cart', 'cart')} />
      <Tabs.Screen
        name="MarketplaceOrders"
        component={MarketplaceOrders}
        options={areaTab('Orders', 'receipt-text-outline')}
      />
    </Tabs.Navigator>
  );
}
