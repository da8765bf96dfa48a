import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { colors } from '@/core/config/theme';
import { ComingSoon } from '@/core/ui/ComingSoon';
import { CountBadge } from '@/core/ui/CountBadge';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import { Icon, type IconName } from '@/core/ui/Icon';
import { screenLayout } from '@/core/ui/screenLayout';
import { useGetUnreadConversationsCount } from '@/features/bookings/conversationsApi';
import { type ServiceTabs, serviceScreens } from './servicesRoutes';

const Tabs = createBottomTabNavigator<ServiceTabs>();

const tabs: { name: keyof ServiceTabs; title: string; icon: IconName }[] = [
  { name: 'ServicesHome', title: 'Services', icon: 'home' },
  { name: 'AllCategories', title: 'Categories', icon: 'view-grid-outline' },
  { name: 'ServicesSearch', title: 'Search', icon: 'magnify' },
  { name: 'MyServiceBookings', title: 'Bookings', icon: 'cube-outline' },
  { name: 'ServiceChatList', title: 'Chat', icon: 'chat-processing-outline' },
];

export function ServiceBottomTabNavigator() {
  const { data: unreadChats = 0 } = useGetUnreadConversationsCount();
  return (
    <Tabs.Navigator
      tabBar={(props) => <CustomTabBar {...props} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
    >
      {tabs.map(({ name, title, icon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={serviceScreens[name] ?? ComingSoon}
          options={{
            title,
            tabBarIcon: ({ focused }) => (
              <View>
                <Icon name={icon} size={22} color={focused ? colors.primary : colors.barIcon} />
                {name === 'ServiceChatList' && <CountBadge count={unreadChats} />}
              </View>
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
