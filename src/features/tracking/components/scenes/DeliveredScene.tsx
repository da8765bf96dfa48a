/*
 * Draws a looping scene in which a bag hops in front of a door while confetti falls.
 * `DeliveredScene` layers its pieces in paint order: the door at the back, then confetti, the
 * bag's shadow, the bag and the check mark. The shadow, the bag and the check mark share the
 * timing in `hop`, and their keyframes meet at the same moments. The shapes use the coordinates of
 * the whole stage, because the view box of a `Part` starts at its own left and top.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/core/config/theme';
import { usePlayState } from '../usePlayState';
import { Fade } from './Fade';
import { Part, Stage } from './Stage';

/**
 * Keeps three separate animations in step. At 40% of the 1800 ms, after 720 ms, the bag is at its
 * highest, its shadow at its smallest and palest, and the check mark at its largest. A different
 * duration in one of them would let them drift apart.
 */
const hop = {
  animationDuration: 1800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/**
 * Scattered by remainders instead of random numbers, so the pattern is the same each time. Piece 5
 * gets x = 16 + 415 % 360 = 71, a duration of 2600 + 1850 % 1500 = 2950 ms and a delay of -3050
 * ms. A negative delay starts the piece as if it had been falling already, here 100 ms into its
 * second fall. The 18 values of x all differ, which lets them serve as keys.
 */
const CONFETTI = Array.from({ length: 18 }, (_, index) => ({
  x: 16 + ((index * 83) % 360),
  color: [colors.primary, colors.warning, colors.positive, '#F07CA0', '#7FB8F0'][index % 5],
  duration: 2600 + ((index * 370) % 1500),
  delay: -((index * 610) % 4000),
  isRound: index % 3 === 0,
}));

/**
 * Pieces start at top -12 and are at most 11 high, so they enter from just above the stage. They
 * fade out over the last 15%, which hides the jump back to the top. Moving before rotating keeps
 * the path independent of the spin.
 */
const FALL = {
  '0%': { opacity: 1, transform: [{ translateY: 0 }, { translateX: 0 }, { rotate: '0deg' }] },
  '50%': { opacity: 1, transform: [{ translateY: 140 }, { translateX: 14 }, { rotate: '260deg' }] },
  '85%': { opacity: 1, transform: [{ translateY: 238 }, { translateX: 2 }, { rotate: '430deg' }] },
  '100%': { opacity: 0, transform: [{ translateY: 280 }, { translateX: -6 }, { rotate: '520deg' }] },
};

/** A bag at the customer's door. */
export function DeliveredScene() {
  // Needed for the confetti, which are plain animated views; a `Part` adds the play state to its
  // motion itself.
  const animationPlayState = usePlayState();
  return (
    <Stage sky={['#FFE9CF', '#FFF7EC']} ground="#F7CFA9">
      <Doorway />
      {CONFETTI.map(({ x, color, duration, delay, isRound }) => (
        <Animated.View
          key={x}
          style={[
            styles.confetti,
            { left: x, height: isRound ? 7 : 11, backgroundColor: color },
            {
              animationDuration: duration,
              animationDelay: delay,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
              animationName: FALL,
              animationPlayState,
            },
          ]}
        />
      ))}
      <Part
        box={[150, 252, 90, 16]}
        motion={{
          ...hop,
          animationName: {
            '0%': { opacity: 0.28, transform: [{ scale: 1 }] },
            '40%': { opacity: 0.12, transform: [{ scale: 0.75 }] },
            '70%': { opacity: 0.28, transform: [{ scale: 1 }] },
            '100%': { opacity: 0.28, transform: [{ scale: 1 }] },
          },
        }}
      >
        <Ellipse cx={195} cy={260} rx={42} ry={6} fill="#6B3A1B" />
      </Part>
      <Bag />
      <Check />
    </Stage>
  );
}

/**
 * Stands still, as its `Part` has no motion. The two plants are one drawing placed around x = 92
 * and x = 298, with the side leaves mirrored about that x.
 */
function Doorway() {
  return (
    <Part box={[60, 60, 270, 214]}>
      <Fade id="frame" from="#FFFFFF" to="#FFE9D8" />
      <Fade id="door" from="#4FC0BE" to="#24918F" />
      <Fade id="pot" from="#F59A63" to="#CF5E28" />
      <Rect x={128} y={66} width={134} height={192} rx={18} fill="url(#frame)" />
      <Rect x={140} y={78} width={110} height={180} rx={12} fill="url(#door)" />
      <Path d="M158 128a37 32 0 0 1 74 0v6h-74Z" fill="#FFEFC9" />
      <Path d="M195 96v38M158 124h74" stroke="#2FA3A1" strokeWidth={4} />
      <Rect x={156} y={150} width={34} height={84} rx={7} fill="#FFFFFF" opacity={0.14} />
      <Rect x={200} y={150} width={34} height={84} rx={7} fill="#FFFFFF" opacity={0.14} />
      <Circle cx={241} cy={176} r={5} fill="#FFD55C" />
      <Rect x={122} y={256} width={146} height={13} rx={6.5} fill="#B9764A" />
      {[92, 298].map((x) => (
        <G key={x}>
          <Path
            d={`M${x} 232C${x - 30} 220 ${x - 30} 190 ${x - 16} 180 ${x - 6} 194 ${x - 2} 210 ${x} 232Z`}
            fill="#5DBB63"
          />
          <Path
            d={`M${x} 232C${x + 30} 220 ${x + 30} 190 ${x + 16} 180 ${x + 6} 194 ${x + 2} 210 ${x} 232Z`}
            fill="#4BA653"
          />
          <Path
            d={`M${x} 234C${x - 14} 206 ${x - 8} 176 ${x} 166 ${x + 8} 176 ${x + 14} 206 ${x} 234Z`}
            fill="#7BCB6B"
          />
          <Path d={`M${x - 19} 230h38l-5 32q-1 5-6 5h-16q-5 0-6-5Z`} fill="url(#pot)" />
          <Rect x={x - 22} y={226} width={44} height={10} rx={5} fill="#F7A877" />
        </G>
      ))}
    </Part>
  );
}

/**
 * Crouches at 14%, flies 26 units up by 40%, is squashed on landing at 66% and rests from 80% to
 * the end. The origin at the bottom keeps the base in place while the height changes. The first
 * and last keyframes are equal, so the loop has no jump.
 */
function Bag() {
  return (
    <Part
      box={[152, 166, 88, 98]}
      motion={{
        ...hop,
        transformOrigin: 'bottom',
        animationName: {
          '0%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
          '14%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1.07 }, { scaleY: 0.9 }] },
          '40%': { transform: [{ translateY: -26 }, { rotate: '4deg' }, { scaleX: 0.98 }, { scaleY: 1.04 }] },
          '66%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1.06 }, { scaleY: 0.92 }] },
          '80%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
          '100%': { transform: [{ translateY: 0 }, { rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }] },
        },
      }}
    >
      <Fade id="bagFront" from="#FFA15C" to={colors.primary} />
      <Fade id="bagSide" from={colors.primaryDark} to="#B94A12" />
      <Path d="M180 192c0-26 28-26 28 0" stroke="#B8430F" strokeWidth={4} strokeLinecap="round" fill="none" />
      <Path d="M216 188l13 5-3 62q0 4-4 5l-8 2Z" fill="url(#bagSide)" />
      <Path d="M163 188h55l-1 74h-47q-5 0-5-5l-5-65q0-4 3-4Z" fill="url(#bagFront)" />
      <Path d="M177 194c0-28 26-28 26 0" stroke="#FFE9DC" strokeWidth={4} strokeLinecap="round" fill="none" />
      <Path d="M190 238c-12-8-16-13-16-19 0-7 10-10 16-2 6-8 16-5 16 2 0 6-4 11-16 19Z" fill="#FFFDFB" />
    </Part>
  );
}

/**
 * Grows and shrinks in place, without rising with the bag. The circles are centred at 246, 174,
 * the middle of the box (222 + 24, 150 + 24), so scaling does not shift them.
 */
function Check() {
  return (
    <Part
      box={[222, 150, 48, 48]}
      motion={{
        ...hop,
        animationName: {
          '0%': { transform: [{ scale: 1 }] },
          '40%': { transform: [{ scale: 1.16 }] },
          '66%': { transform: [{ scale: 0.96 }] },
          '80%': { transform: [{ scale: 1 }] },
          '100%': { transform: [{ scale: 1 }] },
        },
      }}
    >
      <Fade id="check" from="#86DB8B" to="#3FA545" />
      <Circle cx={246} cy={174} r={21} fill="#FFFFFF" />
      <Circle cx={246} cy={174} r={18} fill="url(#check)" />
      <Path
        d="M237 175l6.500 6.500 12-14"
        stroke="#FFFFFF"
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Part>
  );
}

const styles = StyleSheet.create({
  confetti: { position: 'absolute', top: -12, width: 7, borderRadius: 3 },
});
