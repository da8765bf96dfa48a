import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useAppFonts } from '@/core/platform/fonts';
import { hideSplash } from '@/core/platform/start';
import { initializeLanguage } from '@/core/store/initializeLanguage';
import { pageStack } from '@/core/ui/pageStack';
import { recordIdOf } from '@/core/utils/routes';
import { UnfinishedPurchases } from '../payments/UnfinishedPurchases';
import { SocketInitializer } from '../realtime/SocketInitializer';
import { decideFirstRoute, type FirstRoute } from '../start/decideFirstRoute';
import { fetchAndStoreCategories } from '../start/fetchAndStoreCategories';
import { type RootRoutes, rootScreens } from './rootRoutes';

const Stack = createNativeStackNavigator<RootRoutes>();

const routeNames = Object.keys(rootScreens) as (keyof RootRoutes)[];

/** Swiping back would abandon a payment. */
const withoutSwipeBack: (keyof RootRoutes)[] = ['FpxPaymentWebView', 'FpxPaymentReceipt'];

/** The root stack. The splash screen stays until its first screen is drawn. */
export function AppStack() {
  const areFontsReady = useAppFonts();
  const [firstRoute, setFirstRoute] = useState<FirstRoute>();
  const isReady = firstRoute !== undefined && areFontsReady;

  useEffect(() => {
    initializeLanguage();
    fetchAndStoreCategories();
    decideFirstRoute().then(async (route) => {
      // If it fails, the screen itself shows the error.
      await rootScreens[route].load().catch(() => {});
      setFirstRoute(route);
    });
  }, []);

  useEffect(() => {
    if (isReady) setTimeout(hideSplash, 500);
  }, [isReady]);

  if (!isReady) return null;
  return (
    <>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <SocketInitializer />
      <Stack.Navigator {...pageStack} initialRouteName={firstRoute}>
        {routeNames.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getId={recordIdOf}
            component={rootScreens[name]}
            options={{ gestureEnabled: !withoutSwipeBack.includes(name) }}
          />
        ))}
      </Stack.Navigator>
      <UnfinishedPurchases />
    </>
  );
}
