import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import profileHeader from '@/assets/visuals/profileHeader.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

type Props = {
  title: string;
  /** Overlaps the header picture. When the page scrolls, it makes way for the title. */
  card: ReactNode;
  /** Scrolls below the picture. */
  children: ReactNode;
};

export function CollapsingPage({ title, card, children }: Props) {
  const offset = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler((event) => {
    offset.set(event.contentOffset.y);
  });
  const cardStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, 100, CARD], [1, 0.5, 0], Extrapolation.CLAMP),
    transform: [{ translateY: -Math.min(Math.max(offset.get(), 0), CARD) }],
  }));
  const titleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [150, CARD], [0, 1], Extrapolation.CLAMP),
  }));

  return (
    <View style={styles.page}>
      <Picture source={profileHeader} style={styles.picture} />
      <Animated.View style={[styles.title, titleStyle]}>
        <CustomText role="heading" style={styles.titleText}>
          {title}
        </CustomText>
      </Animated.View>
      <Animated.ScrollView
        scrollEventThrottle={16}
        onScroll={followScroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View style={[styles.card, cardStyle]}>{card}</Animated.View>
    </View>
  );
}

const PICTURE = 160;
const CARD = 200;
const OVERLAP = 80;

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', height: PICTURE },
  title: { position: 'absolute', top: 100, right: 0, left: 0, alignItems: 'center' },
  titleText: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  content: { paddingTop: CARD - OVERLAP + 24, paddingHorizontal: 16, paddingBottom: 24 },
  card: { position: 'absolute', top: PICTURE - OVERLAP, right: 0, left: 0, pointerEvents: 'none' },
});
