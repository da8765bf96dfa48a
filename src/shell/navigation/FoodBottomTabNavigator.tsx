import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { colors } from '@/core/config/theme';
import { useIsGuest } from '@/core/store/currentUser';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { Icon, type IconName } from '@/core/ui/Icon';
import { lazyScreen } from '@/core/ui/lazyScreen';
import { screenLayout } from '@/core/ui/screenLayout';
import { ExploreRestaurantV2 } from '@/features/food/ExploreRestaurantV2';
import { BasketIcon } from './BasketIcon';

type FoodTabs = { ExploreRestaurantsV2: undefined; Search: undefined; Orders: undefined };

const Tabs = createBottomTabNavigator<FoodTabs>();

const Search = lazyScreen(() => import('@/features/food/Search').then((m) => m.Search));

const Orders = lazyScreen(() => import('@/features/orders/Orders').then((m) => m.Orders));

/** The food area: its start page, the search and the orders. */
export function FoodBottomTabNavigator() {
  const isGuest = useIsGuest();
  return (
    <Tabs.Navigator
      tabBar={(props) => <CustomTabBar {...props} isGuest={isGuest} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
    >
      <Tabs.Screen
        name="ExploreRestaurantsV2"
        component={ExploreRestaurantV2}
        options={{ title: 'Explore', tabBarIcon: ({ focused }) => glyph('silverware-fork-knife', focused) }}
      />
      <Tabs.Screen
        name="Search"
        component={Search}
        options={{ title: 'Search', tabBarIcon: ({ focused }) => glyph('magnify', focused) }}
      />
      <Tabs.Screen
        name="Orders"
        component={Orders}
        options={{
          title: 'Orders',
          tabBarIcon: ({ focused }) => <BasketIcon>{glyph('receipt-text-outline', focused)}</BasketIcon>,
        }}
      />
    </Tabs.Navigator>
  );
}

function glyph(name: IconName, focused: boolean) {
  return <Icon name={name} size={22} color={focused ? colors.primary : colors.barIcon} />;
}
