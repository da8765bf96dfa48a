import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { colors } from '@/core/config/theme';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { Icon, type IconName } from '@/core/ui/Icon';
import { screenLayout } from '@/core/ui/screenLayout';
import { Marketplace } from './Marketplace';
import { MarketplaceCart } from './MarketplaceCart';
import { MarketplaceOrders } from './MarketplaceOrders';
import { MarketplaceSearch } from './MarketplaceSearch';
import type { MarketplaceTabs } from './routes';

const Tabs = createBottomTabNavigator<MarketplaceTabs>();

export function MarketplaceBottomTabNavigator() {
  return (
    <Tabs.Navigator
      tabBar={(props) => <CustomTabBar {...props} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
    >
      <Tabs.Screen name="MarketplaceHome" component={Marketplace} options={tab('Home', 'home')} />
      <Tabs.Screen
        name="MarketplaceSearch"
        component={MarketplaceSearch}
        options={tab('Search', 'magnify')}
      />
      <Tabs.Screen name="MarketplaceCart" component={MarketplaceCart} options={tab('Cart', 'cart')} />
      <Tabs.Screen
        name="MarketplaceOrders"
        component={MarketplaceOrders}
        options={tab('Orders', 'receipt-text-outline')}
      />
    </Tabs.Navigator>
  );
}

function tab(title: string, icon: IconName) {
  return {
    title,
    tabBarIcon: ({ focused }: { focused: boolean }) => (
      <Icon name={icon} size={22} color={focused ? colors.primary : colors.barIcon} />
    ),
  };
}
