import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { areaTab, areaTabs } from '@/core/ui/areaTabs';
import { CountBadge } from '@/core/ui/CountBadge';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import type { IconName } from '@/core/ui/Icon';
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
    <Tabs.Navigator {...areaTabs} tabBar={(props) => <CustomTabBar {...props} />}>
      {tabs.map(({ name, title, icon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={serviceScreens[name]}
          options={areaTab(title, icon, (plain) => (
            <View>
              {plain}
              {name === 'ServiceChatList' && <CountBadge count={unreadChats} />}
            </View>
          ))}
        />
      ))}
    </Tabs.Navigator>
  );
}
