import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { InnerPages } from '@/core/ui/InnerPages';
import { MyTabBar } from '@/core/ui/MyTabBar';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { BookingList } from './components/lists/BookingList';
import type { BookingGroup } from './types';

const routes: { key: BookingGroup; title: string }[] = [
  { key: 'pending', title: 'Pending' },
  { key: 'ongoing', title: 'Ongoing' },
  { key: 'past', title: 'Past' },
];

/** The customer's bookings, as a tab of the services area. Each list loads when it is first opened. */
export function MyServiceBookings() {
  const { initialTab } = useParams('MyServiceBookings');
  const [index, setIndex] = useState(initialTab === 'ongoing' ? 1 : 0);
  const navigationState = { index, routes };

  return (
    <PanelPage
      header={
        <>
          <HomeHeader title="My Bookings" />
          <MyTabBar
            navigationState={navigationState}
            jumpTo={(key) => setIndex(routes.findIndex((route) => route.key === key))}
            styles={tabBarStyles}
          />
        </>
      }
    >
      <InnerPages
        lazy
        navigationState={navigationState}
        onIndexChange={setIndex}
        renderScene={({ route }) => <BookingList group={route.key} />}
        renderTabBar={() => null}
      />
    </PanelPage>
  );
}

const tabBarStyles = StyleSheet.create({
  tabBar: { backgroundColor: colors.primary },
  tabText: { color: colors.surface },
  activeTabText: { color: colors.white },
  indicator: { backgroundColor: colors.white },
});
