import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { colors } from '@/core/config/theme';
import { useIsGuest } from '@/core/store/currentUser';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { Icon, type IconName } from '@/core/ui/Icon';
import { lazyScreen } from '@/core/ui/lazyScreen';
import { screenLayout } from '@/core/ui/screenLayout';
import { Express } from './Express';

const Tabs = createBottomTabNavigator<{ ExpressHome: undefined; ExpressOrders: undefined }>();

const ExpressOrders = lazyScreen(() => import('./ExpressOrders').then((m) => m.ExpressOrders));

/** The express area: its start page and the parcel orders. */
export function ExpressBottomTabNavigator() {
  const isGuest = useIsGuest();
  return (
    <Tabs.Navigator
      tabBar={(props) => <CustomTabBar {...props} isGuest={isGuest} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
    >
      <Tabs.Screen
        name="ExpressHome"
        component={Express}
        options={{ title: 'Home', tabBarIcon: ({ focused }) => glyph('home-outline', focused) }}
      />
      <Tabs.Screen
        name="ExpressOrders"
        component={ExpressOrders}
        options={{ title: 'Orders', tabBarIcon: ({ focused }) => glyph('cube-outline', focused) }}
      />
    </Tabs.Navigator>
  );
}

function glyph(name: IconName, focused: boolean) {
  return <Icon name={name} size={22} color={focused ? colors.primary : colors.barIcon} />;
}
