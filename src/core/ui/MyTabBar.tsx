import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

type Props = {
  navigationState: { index: number; routes: { key: string; title?: string }[] };
  jumpTo: (key: string) => void;
  /** Overrides of the single parts. */
  styles?: {
    tabBar?: StyleProp<ViewStyle>;
    tabItem?: StyleProp<ViewStyle>;
    activeTabItem?: StyleProp<ViewStyle>;
    tabText?: StyleProp<TextStyle>;
    activeTabText?: StyleProp<TextStyle>;
    indicator?: StyleProp<ViewStyle>;
  };
};

/**
 * The tabs above pages that can be swiped, for `renderTabBar` of a tab view. For tabs at the bottom of the
 * app see `CustomTabBar`.
 */
export function MyTabBar({ navigationState, jumpTo, styles: own = {} }: Props) {
  return (
    <View role="tablist" style={[styles.tabBar, own.tabBar]}>
      {navigationState.routes.map(({ key, title }, index) => {
        const active = index === navigationState.index;
        return (
          <Press
            key={key}
            role="tab"
            aria-selected={active}
            onPress={() => !active && jumpTo(key)}
            style={[styles.tabItem, own.tabItem, active && own.activeTabItem]}
          >
            <CustomText
              numberOfLines={1}
              style={[styles.tabText, own.tabText, active && [styles.activeTabText, own.activeTabText]]}
            >
              {title}
            </CustomText>
            {active && <View style={[styles.indicator, own.indicator]} />}
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabBar: { flexDirection: 'row', backgroundColor: colors.white },
  tabItem: { flex: 1, alignItems: 'center', paddingTop: 16, paddingBottom: 12 },
  tabText: {
    color: colors.textMuted,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    letterSpacing: 0.3,
  },
  activeTabText: { color: colors.primary },
  indicator: {
    position: 'absolute',
    bottom: 0,
    width: '70%',
    height: 4,
    backgroundColor: colors.primary,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
  },
});
