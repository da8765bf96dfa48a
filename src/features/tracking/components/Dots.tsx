import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/core/config/theme';
import { usePlayState } from './usePlayState';

/** The frame, out of 81, in which each dot starts to rise. */
const STARTS = [0, 9, 17, 25];
const FRAMES = 81;

const rest = { opacity: 0.25, transform: [{ translateY: 0 }, { scale: 0.67 }] };
const top = { opacity: 1, transform: [{ translateY: -4 }, { scale: 1 }] };

/** Four hopping dots below the current step. */
export function Dots() {
  const animationPlayState = usePlayState();
  return (
    <View style={styles.row}>
      {STARTS.map((start) => (
        <Animated.View
          key={start}
          style={[
            styles.dot,
            {
              animationDuration: 1350,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'ease-in-out',
              animationPlayState,
              animationName: {
                from: rest,
                [percent(start)]: rest,
                [percent(start + 14)]: top,
                [percent(start + 30)]: rest,
                to: rest,
              },
            },
          ]}
        />
      ))}
    </View>
  );
}

function percent(frame: number): `${number}%` {
  return `${(frame / FRAMES) * 100}%`;
}

const styles = StyleSheet.create({
  row: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  dot: { width: 8, height: 8, backgroundColor: colors.primary, borderRadius: 4 },
});
