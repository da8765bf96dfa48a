import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import order from '@/assets/visuals/order.png';
import reward from '@/assets/visuals/reward.png';
import wallet from '@/assets/visuals/wallet.png';
import zavito from '@/assets/visuals/zavito.png';
import { colors } from '@/core/config/theme';
import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { innerPagerComesFirst } from '@/core/platform/innerPager';
import { useIsGuest } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { CustomTabBar, noteTabChange } from '@/core/ui/CustomTabBar';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { lazyScreen } from '@/core/ui/lazyScreen';
import { Picture } from '@/core/ui/Picture';
import { screenLayout } from '@/core/ui/screenLayout';
import { isBruneiCountry } from '@/core/utils/appCountry';
import { HomeV2 } from '@/features/home/HomeV2';
import { useFollowPosition } from '@/features/home/useFollowPosition';
import { BasketIcon } from './BasketIcon';

type MainTabs = {
  Home: undefined;
  Rewards: undefined;
  Wallet: undefined;
  Orders: undefined;
  Profile: undefined;
};

const Tabs = createMaterialTopTabNavigator<MainTabs>();

const Rewards = lazyScreen(() => import('@/features/wallet/Rewards').then((m) => m.Rewards));

const Wallet = lazyScreen(() => import('@/features/wallet/Wallet').then((m) => m.Wallet));

const Orders = lazyScreen(() => import('@/features/orders/Orders').then((m) => m.Orders));

const Profile = lazyScreen(() => import('@/features/profile/Profile').then((m) => m.Profile));

type Tab = {
  name: keyof MainTabs;
  screen: ComponentType;
  title: TextKey;
  icon: (focused: boolean) => ReactElement;
  /** It has inner pages to swipe through. */
  hasPages?: boolean;
};

const tabs: Tab[] = [
  { name: 'Home', screen: HomeV2, title: 'bottomTabs.home', icon: homeIcon },
  {
    name: 'Rewards',
    screen: Rewards,
    title: 'bottomTabs.rewards',
    icon: (on) => glyph(reward, on),
    hasPages: true,
  },
  { name: 'Wallet', screen: Wallet, title: 'bottomTabs.wallet', icon: (on) => glyph(wallet, on) },
  {
    name: 'Orders',
    screen: Orders,
    title: 'bottomTabs.orders',
    icon: (on) => <BasketIcon>{glyph(order, on)}</BasketIcon>,
    hasPages: true,
  },
  { name: 'Profile', screen: Profile, title: 'bottomTabs.profile', icon: profileIcon },
];

/** The five main tabs, which can also be swiped. */
export function BottomTabNavigator() {
  const t = useTranslate();
  const isGuest = useIsGuest();
  // No food is sold in Brunei, but who comes there may still have an order under way.
  const hidesOrders = useAppSelector(
    ({ auth }) => isBruneiCountry(auth.appCountryCode) && !auth.user?.onGoingOrdersCount,
  );
  useFollowPosition();

  return (
    <Tabs.Navigator
      tabBarPosition="bottom"
      tabBar={(props) => (
        <CustomTabBar {...props} isGuest={isGuest} hiddenRoutes={hidesOrders ? ['Orders'] : []} />
      )}
      screenLayout={screenLayout}
      UNSTABLE_router={noteSwipes}
      // Animated, a press on a far tab would run through all pages between.
      screenOptions={{ lazy: true, animationEnabled: false }}
    >
      {tabs.map(({ name, screen, title, icon, hasPages }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title: t(title),
            tabBarIcon: ({ focused }) => icon(focused),
            swipeEnabled: !hasPages || innerPagerComesFirst,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/** Notes when a swipe has changed the tab: only then is the navigator itself the target of an action. */
function noteSwipes<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  return {
    getStateForAction(state, action, options) {
      if (action.target === state.key) noteTabChange();
      return router.getStateForAction(state, action, options);
    },
  };
}

const tint = (focused: boolean) => (focused ? colors.primary : colors.barIcon);

function glyph(picture: number, focused: boolean) {
  return <Picture source={picture} fit="contain" tintColor={tint(focused)} style={styles.glyph} />;
}

function homeIcon(focused: boolean) {
  return (
    <View style={[styles.home, { backgroundColor: tint(focused) }]}>
      <Picture source={zavito} fit="contain" tintColor={colors.white} style={styles.mark} />
    </View>
  );
}

function profileIcon(focused: boolean) {
  return <Icon name="face-man-profile" size={22} color={focused ? colors.primary : colors.placeholder} />;
}

const styles = StyleSheet.create({
  glyph: { width: 20, height: 20 },
  home: disc(22),
  mark: { width: 8, height: 10 },
});
