import { useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedTabBar } from '@/core/ui/SegmentedTabBar';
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
        renderTabBar={SegmentedTabBar}
        initialLayout={{ width: SCREEN_WIDTH }}
      />
    </Container>
  );
}
