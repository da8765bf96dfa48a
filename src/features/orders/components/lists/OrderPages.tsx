import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { InnerPages } from '@/core/ui/InnerPages';
import { MyTabBar } from '@/core/ui/MyTabBar';
import { Cart } from '@/features/checkout/Cart';
import { OnGoingOrders } from './OnGoingOrders';
import { OrdersHistory } from './OrdersHistory';

type PageName = 'ongoing' | 'history' | 'cart';

const pages: Record<PageName, ComponentType> = {
  ongoing: OnGoingOrders,
  history: OrdersHistory,
  cart: Cart,
};

type Props = {
  /** Pages without a title are left out. */
  titles: Partial<Record<PageName, string>>;
  /** The page shown at first. Later changes have no effect. */
  first: PageName;
};

/** The lists of orders as pages to swipe. Each loads when it is first opened. */
export function OrderPages({ titles, first }: Props) {
  const routes = Object.entries(titles).map(([key, title]) => ({ key: key as PageName, title }));
  const [index, setIndex] = useState(() => routes.findIndex(({ key }) => key === first));

  return (
    <InnerPages
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => {
        const Page = pages[route.key];
        return <Page />;
      }}
      renderTabBar={({ navigationState, jumpTo }) => (
        <MyTabBar navigationState={navigationState} jumpTo={jumpTo} styles={tabBarStyles} />
      )}
    />
  );
}

const tabBarStyles = StyleSheet.create({
  indicator: { width: '100%', height: 2, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
