import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { lightTap } from '@/core/platform/haptics';
import { useAppNavigation } from '@/core/utils/routes';
import { CustomText } from './CustomText';
import { Press } from './Press';
import { useKeyboardTop } from './useKeyboardTop';

type TabPress = { type: 'tabPress'; target: string; canPreventDefault: true };

type Props = Pick<BottomTabBarProps | MaterialTopTabBarProps, 'state' | 'descriptors'> & {
  navigation: {
    emit(event: TabPress): { defaultPrevented: boolean };
    navigate(name: string, params: undefined, options: { merge: boolean }): void;
  };
  isGuest?: boolean;
  /** Routes without a tab. */
  hiddenRoutes?: string[];
};

let hasChangedTab = false;

export function noteTabChange(): void {
  hasChangedTab = true;
}

/** Whether a press on a tab bar or a swipe between tabs has made the last change of screens. Tells it only once. */
export function takeTabChange(): boolean {
  const was = hasChangedTab;
  hasChangedTab = false;
  return was;
}

const membersOnly = ['Rewards', 'Wallet'];

/**
 * The tab bar at the bottom of the app, and of areas with tabs of their own. For tabs at the top of a screen
 * see `MyTabBar`.
 */
export function CustomTabBar({ state, descriptors, navigation, isGuest = false, hiddenRoutes = [] }: Props) {
  const appNavigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardTop() !== null;

  /** Returns whether the press stayed in the bar; the tab then bounces. */
  function open(key: string, name: string, isFocused: boolean): boolean {
    lightTap();
    if (isGuest && membersOnly.includes(name)) {
      appNavigation.navigate('AuthStack');
      return false;
    }
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    // `merge` keeps the tab's parameters.
    if (!isFocused && !event.defaultPrevented) {
      noteTabChange();
      navigation.navigate(name, undefined, { merge: true });
    }
    return true;
  }

  const { options } = descriptors[state.routes[state.index].key];
  if (isKeyboardShown && 'tabBarHideOnKeyboard' in options && options.tabBarHideOnKeyboard) return null;
  return (
    <View style={styles.band}>
      <View
        role="tablist"
        style={[styles.row, { paddingBottom: platformVariant === 'ios' ? Math.max(bottom, 8) : bottom + 8 }]}
      >
        {state.routes.map(({ key, name }, index) => {
          if (hiddenRoutes.includes(name)) return null;
          const { title = name, tabBarIcon } = descriptors[key].options;
          const isFocused = state.index === index;
          const color = isFocused ? colors.primary : colors.placeholder;
          return (
            <TabItem
              key={key}
              title={title}
              icon={tabBarIcon?.({ focused: isFocused, color, size: 26 })}
              isFocused={isFocused}
              onPress={() => open(key, name, isFocused)}
            />
          );
        })}
      </View>
    </View>
  );
}

type ItemProps = { title: string; icon: ReactNode; isFocused: boolean; onPress: () => boolean };

function TabItem({ title, icon, isFocused, onPress }: ItemProps) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  function press() {
    if (!onPress()) return;
    const settle = withSpring(1, { stiffness: 230, damping: 10, mass: 1 });
    scale.set(withSequence(withTiming(1.1, { duration: 100 }), settle));
  }

  return (
    <Press pressedOpacity={1} aria-selected={isFocused} onPress={press} style={styles.item}>
      <Animated.View style={scaled}>
        <View style={styles.icon}>{icon}</View>
      </Animated.View>
      <CustomText style={[styles.label, isFocused && styles.focusedLabel]}>{title}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.bottombar },
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingTop: 8,
    borderRadius: borderRadius.xl,
    overflow: 'hidden',
  },
  /** Aligns the labels, even when the icons differ in size. */
  item: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  icon: { padding: 4 },
  label: { marginTop: 4, fontSize: fontSizes.xs, color: colors.placeholder, letterSpacing: 0.3 },
  focusedLabel: { color: colors.primary, fontFamily: fonts.bold },
});
