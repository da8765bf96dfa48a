import { useContext } from 'react';
import { type Route, TabView, type TabViewProps } from 'react-native-tab-view';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { IsInFront } from '@/core/platform/IsInFront';

type Props<Page extends Route> = Omit<TabViewProps<Page>, 'initialLayout' | 'animationEnabled'>;

/**
 * Pages to swipe within a screen, with `MyTabBar` above them.
 *
 * After a change of `react-native-pager-view`, open an order from the tab Orders and come back, on both phones: later
 * versions than 8.0.3 have closed the app on iPhones, or left such pages empty on Android.
 */
export function InnerPages<Page extends Route>({ renderScene, ...props }: Props<Page>) {
  const { index, routes } = props.navigationState;
  const isInFront = useContext(IsInFront);
  return (
    <TabView
      {...props}
      renderScene={(scene) => (
        <IsInFront value={isInFront && scene.route === routes[index]}>{renderScene(scene)}</IsInFront>
      )}
      initialLayout={{ width: SCREEN_WIDTH }}
      // Otherwise the pages move for most of a second after a press on a tab. Android would close the app for whoever
      // leaves the screen meanwhile: `react-native-screens` holds on to views that the pager wants to reuse.
      animationEnabled={false}
    />
  );
}
