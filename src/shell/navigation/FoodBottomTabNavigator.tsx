import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsGuest } from '@/core/store/currentUser';
import { areaTab, areaTabs } from '@/core/ui/areaTabs';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { lazyScreen } from '@/core/ui/lazyScreen';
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
    <Tabs.Navigator {...areaTabs} tabBar={(props) => <CustomTabBar {...props} isGuest={isGuest} />}>
      <Tabs.Screen
        name="ExploreRestaurantsV2"
        component={ExploreRestaurantV2}
        options={areaTab('Explore', 'silverware-fork-knife')}
      />
      <Tabs.Screen name="Search" component={Search} options={areaTab('Search', 'magnify')} />
      <Tabs.Screen
        name="Orders"
        component={Orders}
        options={areaTab('Orders', 'receipt-text-outline', (icon) => <BasketIcon>{icon}</BasketIcon>)}
      />
    </Tabs.Navigator>
  );
}
