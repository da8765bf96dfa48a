import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedTabBar } from '@/core/ui/SegmentedTabBar';
import { useAppNavigation } from '@/core/utils/routes';
import { RuvoTandleOrderList } from './components/orders/RuvoTandleOrderList';

/** The parcels that the customer sends through a collection point, on their way and collected. */
export function RuvoTandleOrders() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'ongoing', title: t('ruvoTandle.orders.ongoing') },
    { key: 'history', title: t('ruvoTandle.orders.history') },
  ];
  return (
    <Container>
      <Header heading={t('ruvoTandle.orders.heading')} showBackIcon onBackPress={navigation.goBack} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: SCREEN_WIDTH }}
        renderTabBar={SegmentedTabBar}
        renderScene={({ route: { key } }) => (
          <View style={styles.page}>
            {key === 'ongoing' ? (
              <RuvoTandleOrderList
                status="on-going"
                errorText={t('ruvoTandle.orders.failedToLoad')}
                retryText={t('ruvoTandle.orders.tapToRetry')}
              />
            ) : (
              <RuvoTandleOrderList
                status="history"
                errorText="Failed to load orders"
                retryText="Tap to retry"
              />
            )}
          </View>
        )}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
