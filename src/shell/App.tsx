import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setFailureReporter } from '@/core/api/client';
import { logException } from '@/core/api/logException';
import { queryClient } from '@/core/api/queryClient';
import { APPLE_MERCHANT_ID } from '@/core/config/settings';
import { colors } from '@/core/config/theme';
import { onBackPress } from '@/core/platform/back';
import { onLink } from '@/core/platform/links';
import { PaymentsProvider } from '@/core/platform/payments';
import { getInitialPush, onForegroundPush, onPushOpened } from '@/core/platform/push';
import { useShared } from '@/core/platform/Shared';
import { keepAwake, outliveErrors } from '@/core/platform/start';
import { openTestDoor } from '@/core/platform/testDoor';
import { store, useAppSelector } from '@/core/store/store';
import { takeTabChange } from '@/core/ui/CustomTabBar';
import { DialogProvider } from '@/core/ui/DialogProvider';
import { SnackbarProvider } from '@/core/ui/SnackbarProvider';
import { noteAnyTouch } from '@/core/ui/useIsReadable';
import { ignoreTapsForAMoment, WindowTop } from '@/core/ui/WindowTop';
import { BottomSheetUtils, isBottomSheetOpen } from '@/core/utils/bottomSheet';
import { alertEmitter } from '@/core/utils/emitters';
import { print } from '@/core/utils/print';
import { AppStack } from './navigation/AppStack';
import { linkTarget } from './navigation/linkTarget';
import {
  goBack,
  navigate,
  navigationRef,
  processQueuedNavigation,
  type Target,
} from './navigation/navigationRef';
import { NetworkStatusProvider } from './network/NetworkStatusProvider';
import { handleNotification, receiveNotification } from './notifications/handleNotification';
import { AlertComponent } from './overlays/AlertComponent';
import { BottomSheetManager } from './overlays/BottomSheetManager';
import { GlobalDialog } from './overlays/GlobalDialog';
import { useRatingManager } from './storeReview/useRatingManager';

setFailureReporter(logException);

export function App() {
  const { triggerRatingCheck } = useRatingManager();

  const start = useEffectEvent(() => {
    outliveErrors(({ message, stack }) => logException(message, { stack }));
    keepAwake(true);
    const stopForeground = onForegroundPush(receiveNotification);
    const stopOpened = onPushOpened(handleNotification);
    const stopBack = onBackPress(goBack);
    const stopLinks = onLink(openLinked);
    getInitialPush().then((message) => message && handleNotification(message));
    triggerRatingCheck(4000);
    openTestDoor({
      openScreen: (name, params) => navigate({ name, params } as Target),
      dispatch: store.dispatch,
    });
    return () => {
      keepAwake(false);
      stopForeground();
      stopOpened();
      stopBack();
      stopLinks();
    };
  });
  useEffect(() => start(), []);

  return (
    <GestureHandlerRootView onTouchStart={noteAnyTouch} style={styles.root}>
      <SafeAreaProvider>
        <SnackbarProvider>
          <DialogProvider>
            <Provider store={store}>
              <QueryClientProvider client={queryClient}>
                <NetworkStatusProvider>
                  <MainApp />
                </NetworkStatusProvider>
              </QueryClientProvider>
            </Provider>
            <GlobalDialog />
            <AlertComponent />
            <WindowTop />
          </DialogProvider>
        </SnackbarProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** The payment provider's key comes with the user's settings. */
function MainApp() {
  const publishableKey = useAppSelector(({ auth }) => auth.settings?.stripeSettings?.publisherKey);
  return (
    <PaymentsProvider publishableKey={publishableKey} merchantId={APPLE_MERCHANT_ID}>
      <AppNavigator>
        <Screens />
        <BottomSheetManager />
      </AppNavigator>
    </PaymentsProvider>
  );
}

/** Screen readers leave the screens out while the shared bottom sheet lies above them. */
function Screens() {
  const isCovered = useShared(isBottomSheetOpen);
  return (
    // Always a view of its own: phones would otherwise take all screens out when this changes, and put them back.
    <View aria-hidden={isCovered} collapsable={false} style={styles.root}>
      <AppStack />
    </View>
  );
}

/** Background while a screen is still loading. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.background } };

function openLinked(url: string): void {
  print('Universal Link / Deep Link received', url);
  const target = linkTarget(url);
  if (target) navigate(target);
}

let frontScreen: string | undefined;

function handleState(): void {
  const screen = frontScreenIn(navigationRef.getRootState());
  const isTabChange = takeTabChange();
  if (screen !== frontScreen) {
    // Tabs may be changed quickly.
    if (!isTabChange) ignoreTapsForAMoment();
    // Both belong to the screen that was in front.
    BottomSheetUtils.hide();
    alertEmitter.emit('closeQuestions', undefined);
  }
  frontScreen = screen;
  processQueuedNavigation();
}

/** Key of the uppermost screen, in whichever stack or tab it lies. */
function frontScreenIn(state?: NavigationState | PartialState<NavigationState>): string | undefined {
  const top = state?.routes[state.index ?? 0];
  return top && (frontScreenIn(top.state) ?? top.key);
}

function AppNavigator({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={processQueuedNavigation}
      onStateChange={handleState}
    >
      {children}
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
