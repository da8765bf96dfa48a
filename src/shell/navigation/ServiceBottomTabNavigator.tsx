import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { areaTab, areaTabs } from '@/core/ui/areaTabs';
import { CountBadge } from '@/core/ui/CountBadge';
import { CustomTabBar } from '@/core/ui/CustomTabBar';
import type { IconName } from '@/core/ui/Icon';
import { SERVICE_TABS } from '@/core/utils/bookingsTab';
import { useGetUnreadConversationsCount } from '@/features/bookings/conversationsApi';
import { type ServiceTabs, serviceScreens } from './servicesRoutes';

const Tabs = createBottomTabNavigator<ServiceTabs>();

const looks: { [Name in keyof ServiceTabs]: [title: string, icon: IconName] } = {
  ServicesHome: ['Services', 'home'],
  AllCategories: ['Categories', 'view-grid-outline'],
  ServicesSearch: ['Search', 'magnify'],
  MyServiceBookings: ['Bookings', 'cube-outline'],
  ServiceChatList: ['Chat', 'chat-processing-outline'],
};

export function ServiceBottomTabNavigator() {
  const { data: unreadChats = 0 } = useGetUnreadConversationsCount();
  return (
    <Tabs.Navigator {...areaTabs} tabBar={(props) => <CustomTabBar {...props} />}>
      {SERVICE_TABS.map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={serviceScreens[name]}
          options={areaTab(...looks[name], (plain) => (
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
