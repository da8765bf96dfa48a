import { useEffect } from 'react';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '@/core/config/theme';
import { LoaderArea } from './LoaderArea';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const LOOP_MS = 1333;
const DOTS = [0, 1, 2, 3];

/** Four dots that move apart and together while they turn. */
export function SimpleActivityLoaderAnimation() {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Animated even with "reduce motion": a loader at rest would look like a failure.
    const reduceMotion = ReduceMotion.Never;
    const loop = withTiming(1, { duration: LOOP_MS, easing: Easing.linear, reduceMotion });
    progress.set(withRepeat(loop, -1, false, undefined, reduceMotion));
  }, [progress]);

  return (
    <LoaderArea>
      <Svg width="100%" height="100%" viewBox="0 0 564 302">
        {DOTS.map((dot) => (
          <Dot key={dot} quarter={dot} progress={progress} />
        ))}
      </Svg>
    </LoaderArea>
  );
}

function Dot({ quarter, progress }: { quarter: number; progress: SharedValue<number> }) {
  const animatedProps = useAnimatedProps(() => {
    const ease = Easing.inOut(Easing.quad);
    const loop = progress.get();
    const reach = 40 * ease(1 - Math.abs(1 - 2 * loop));
    const angle = (quarter / 2 + 1.5 * ease(loop)) * Math.PI;
    return { cx: 282 + reach * Math.cos(angle), cy: 151 + reach * Math.sin(angle) };
  });
  return <AnimatedCircle r={12.5} fill={colors.primary} animatedProps={animatedProps} />;
}
