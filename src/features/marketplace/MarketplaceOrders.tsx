/*
 * Lists the orders of one status at a time, with a tab for each status. The chosen status is the
 * sole state: the list, the highlighted tab and the text for an empty list are derived from it on
 * each render. A card leads to the order's detail screen, while browsing and reordering lead to
 * the marketplace's home tab.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { MarketplaceOrderCard } from './components/orders/MarketplaceOrderCard';
import { ORDERS, TABS } from './tables/orders';
import type { MarketplaceOrder, MarketplaceOrderStatus } from './types';
import { useOpenTab } from './useOpenTab';

/**
 * Looked up by the chosen status, so a new status needs an entry here as well as in TABS.
 */
const NO_ORDERS = {
  active: {
    picture: 'package-variant',
    title: 'No active orders',
    text: 'Orders you place will appear here',
  },
  completed: {
    picture: 'check-circle-outline',
    title: 'No completed orders',
    text: 'Your delivered orders will show up here',
  },
  cancelled: {
    picture: 'close-circle-outline',
    title: 'No cancelled orders',
    text: 'Cancelled orders will appear here',
  },
} as const;

/**
 * Filters the whole table at each call. It runs once for each tab's count and once more for the
 * list, so the counts do not depend on which tab is open.
 */
const ordersWith = (status: MarketplaceOrderStatus) => ORDERS.filter((order) => order.status === status);

export function MarketplaceOrders() {
  const navigation = useAppNavigation();
  const openTab = useOpenTab();
  const [status, setStatus] = useState<MarketplaceOrderStatus>('active');

  // The complete order travels as the parameter, since the detail screen reads it from there and
  // goes back when it is absent.
  const open = (order: MarketplaceOrder) => navigation.navigate('MarketplaceOrderDetail', { order });
  // Shared by a card's reorder action and the button of the empty list. The cancelled tab leaves
  // that button out.
  const browse = () => openTab('MarketplaceHome');

  return (
    <Container>
      <Header heading="My Orders" />
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ key, label }) => {
          const isActive = key === status;
          // The badge is tested with count > 0, not with count alone: a bare 0 would be rendered
          // by React as text outside a text component, which React Native does not allow.
          const count = ordersWith(key).length;
          return (
            <Press
              key={key}
              role="tab"
              aria-selected={isActive}
              onPress={() => setStatus(key)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <CustomText style={[styles.tabText, isActive && styles.activeTabText]}>{label}</CustomText>
              {count > 0 && (
                <CustomText style={[styles.count, isActive && styles.activeCount]}>{count}</CustomText>
              )}
            </Press>
          );
        })}
      </View>
      <FlatList
        data={ordersWith(status)}
        keyExtractor={({ id }) => id}
        renderItem={({ item: order }) => (
          <MarketplaceOrderCard
            order={order}
            onPress={() => open(order)}
            onTrack={() => open(order)}
            onReorder={browse}
          />
        )}
        ListEmptyComponent={
          <EmptyState
            {...NO_ORDERS[status]}
            button={status === 'cancelled' ? undefined : { label: 'Browse Marketplace', onPress: browse }}
          />
        }
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

/**
 * Each tab has a bottom border of the same width, and the active one changes just its colour, so
 * switching tabs does not shift the layout. The list's flexGrow lets its content fill the screen
 * when there are few orders or none.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.white },
  tab: {
    flex: 1,
    paddingVertical: 13,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderBottomWidth: 2,
    borderColor: colors.surface,
  },
  activeTab: { borderColor: colors.primary },
  tabText: { color: colors.textMuted, fontSize: fontSizes.sm },
  activeTabText: { color: colors.primary, fontFamily: fonts.semiBold },
  count: {
    paddingHorizontal: 7,
    paddingVertical: 1,
    overflow: 'hidden',
    color: colors.textMuted,
    backgroundColor: colors.surface,
    fontFamily: fonts.medium,
    fontSize: fontSizes.xs,
    borderRadius: borderRadius.full,
  },
  activeCount: { color: colors.primary, backgroundColor: colors.primaryLight },
  list: { flexGrow: 1, padding: 16, gap: 12 },
});
