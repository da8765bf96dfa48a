import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { borderRadius, colors, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { MyTabBar } from '@/core/ui/MyTabBar';
import { useAppNavigation } from '@/core/utils/routes';
import { ParcelList } from './components/ParcelList';

/** The parcel orders, as a tab of the express area and as a page of its own. */
export function ExpressOrders() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'upcoming', title: t('expressOrders.upcoming') },
    { key: 'completed', title: t('expressOrders.completed') },
  ];

  return (
    <Container>
      <Header heading={t('orders.header')} showBackIcon onBackPress={navigation.goBack} />
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) =>
          route.key === 'upcoming' ? (
            <ParcelList status="on-going" errorText="Failed to load upcoming orders" />
          ) : (
            <ParcelList status="history" errorText="Failed to load completed orders" />
          )
        }
        renderTabBar={({ navigationState, jumpTo }) => (
          <MyTabBar navigationState={navigationState} jumpTo={jumpTo} styles={tabBarStyles} />
        )}
        initialLayout={{ width: SCREEN_WIDTH }}
      />
    </Container>
  );
}

const tabBarStyles = StyleSheet.create({
  tabBar: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 4,
    backgroundColor: colors.card,
    borderRadius: borderRadius.full,
  },
  tabItem: { paddingTop: 10, paddingBottom: 10, borderRadius: borderRadius.full },
  activeTabItem: { backgroundColor: colors.primary },
  activeTabText: { color: colors.white },
  indicator: { display: 'none' },
});
