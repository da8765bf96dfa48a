import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import rider from '@/assets/visuals/rider.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Overlay } from '@/core/ui/Overlay';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

const BELOW = 520;
const SPRING = { stiffness: 320, damping: 34, mass: 1 };

const REASONS: { icon: IconName; title: string; text: string }[] = [
  {
    icon: 'hand-heart',
    title: 'Better value',
    text: 'Grouping nearby deliveries helps keep delivery fees fair.',
  },
  {
    icon: 'map-marker-path',
    title: 'Smarter routing',
    text: 'Optimized routes can still keep your ETA accurate.',
  },
  {
    icon: 'leaf',
    title: 'Less impact',
    text: 'Fewer separate rides means less fuel and fewer emissions.',
  },
];

type Props = { visible: boolean; onClose: () => void; stopsCount: number };

/** Explains why the rider delivers other orders first. */
export function MultipleStopsModal({ visible, onClose, stopsCount }: Props) {
  const { bottom } = useSafeAreaInsets();
  const offset = useSharedValue(BELOW);
  const shade = useSharedValue(0);

  useEffect(() => {
    if (!visible) return;
    offset.set(withSpring(0, SPRING));
    shade.set(withTiming(1, { duration: 220 }));
  }, [visible, offset, shade]);

  function close() {
    shade.set(withTiming(0, { duration: 180 }));
    offset.set(
      withTiming(BELOW, { duration: 220 }, (isFinished) => {
        if (isFinished) scheduleOnRN(onClose);
      }),
    );
  }

  const backdrop = useAnimatedStyle(() => ({ opacity: shade.get() }));
  const sheet = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Overlay visible={visible} label="Quick stops" animationType="none" onRequestClose={close}>
      <View style={styles.window}>
        <Animated.View style={[styles.backdrop, backdrop]} />
        <Animated.View style={[styles.sheet, { paddingBottom: Math.max(bottom, 16) }, sheet]}>
          <View style={styles.handle} />
          <View style={styles.row}>
            <Picture source={rider} fit="contain" style={styles.rider} />
            <View style={styles.texts}>
              <CustomText role="heading" style={styles.title}>
                Quick stops
              </CustomText>
              <CustomText style={styles.text}>
                {`${stopsCount} ${stopsCount === 1 ? 'stop' : 'stops'} before you`}
              </CustomText>
            </View>
            <Press aria-label="Close" hitSlop={8} onPress={close} style={styles.close}>
              <Icon name="close" size={20} color={colors.muted} />
            </Press>
          </View>
          <CustomText style={styles.introduction}>
            Your rider may complete a couple of nearby drop-offs first. Your order stays protected and on
            track.
          </CustomText>
          {REASONS.map(({ icon, title, text }) => (
            <View key={title} style={styles.row}>
              <View style={styles.badge}>
                <Icon name={icon} size={20} color={colors.primary} />
              </View>
              <View style={styles.texts}>
                <CustomText style={styles.reason}>{title}</CustomText>
                <CustomText style={styles.text}>{text}</CustomText>
              </View>
            </View>
          ))}
          <Button label="Got it" onPress={close} buttonStyle={styles.button} />
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.black}73`, pointerEvents: 'none' },
  sheet: {
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
  },
  handle: { alignSelf: 'center', width: 36, height: 4, backgroundColor: colors.line, borderRadius: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rider: { width: 56, height: 56 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  text: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18 },
  close: disc(36, colors.card),
  introduction: { color: colors.textMain, fontSize: fontSizes.base, lineHeight: 21 },
  badge: disc(40, colors.surfaceDark),
  reason: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  button: { marginTop: 4 },
});
