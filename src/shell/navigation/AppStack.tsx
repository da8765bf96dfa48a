import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useAppFonts } from '@/core/platform/fonts';
import { hideSplash } from '@/core/platform/start';
import { initializeLanguage } from '@/core/store/initializeLanguage';
import { ComingSoon } from '@/core/ui/ComingSoon';
import { SocketInitializer } from '../realtime/SocketInitializer';
import { decideFirstRoute, type FirstRoute } from '../start/decideFirstRoute';
import { fetchAndStoreCategories } from '../start/fetchAndStoreCategories';
import { type RootRoutes, rootRouteNames, rootScreens } from './rootRoutes';

const Stack = createNativeStackNavigator<RootRoutes>();

/** Leaving half way would lose sight of a payment. */
const withoutSwipeBack: (keyof RootRoutes)[] = ['FpxPaymentWebView', 'FpxPaymentReceipt'];

/** The root stack. Until the first screen is drawn the splash screen stays in front. */
export function AppStack() {
  const areFontsReady = useAppFonts();
  const [firstRoute, setFirstRoute] = useState<FirstRoute>();

  useEffect(() => {
    initializeLanguage();
    fetchAndStoreCategories();
    decideFirstRoute().then(setFirstRoute);
  }, []);

  if (!firstRoute || !areFontsReady) return null;
  return (
    <>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <SocketInitializer />
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={{ headerShown: false, animation: 'fade' }}
        screenLayout={({ children, route }) => (
          <Suspense>
            {children}
            {route.name === firstRoute && <SplashEnd />}
          </Suspense>
        )}
      >
        {rootRouteNames.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={rootScreens[name] ?? ComingSoon}
            options={{ gestureEnabled: !withoutSwipeBack.includes(name) }}
          />
        ))}
      </Stack.Navigator>
    </>
  );
}

/** Appears together with the screen beside it, however long its code takes to load. */
function SplashEnd() {
  useEffect(() => {
    setTimeout(hideSplash, 500);
  }, []);
  return null;
}
