import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsGuest } from '@/core/store/currentUser';
import { areaTab, areaTabs } from '@/core/ui/areaTabs';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { lazyScreen } from '@/core/ui/lazyScreen';
import { Express } from './Express';

const Tabs = createBottomTabNavigator<{ ExpressHome: undefined; ExpressOrders: undefined }>();

const ExpressOrders = lazyScreen(() => import('./ExpressOrders').then((m) => m.ExpressOrders));

/** The express area: its start page and the parcel orders. */
export function ExpressBottomTabNavigator() {
  const isGuest = useIsGuest();
  return (
    <Tabs.Navigator {...areaTabs} tabBar={(props) => <CustomTabBar {...props} isGuest={isGuest} />}>
      <Tabs.Screen name="ExpressHome" component={Express} options={areaTab('Home', 'home-outline')} />
      <Tabs.Screen
        name="ExpressOrders"
        component={ExpressOrders}
        options={areaTab('Orders', 'cube-outline')}
      />
    </Tabs.Navigator>
  );
}
