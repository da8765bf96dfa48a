/*
 * Draws a looping scene in which a ticket leaves a phone, flies in an arc and vanishes into a
 * shop. The phone, the ticket and the shop are separate parts that share only the timing in
 * `flight`; their keyframe percentages make one seem to cause the next. The clouds and the dots in
 * the speech bubble loop at their own pace. All shapes use stage coordinates, so the ticket's path
 * depends on where the phone and the shop are drawn.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { colors } from '@/core/config/theme';
import { Fade } from './Fade';
import { Part, Stage } from './Stage';

/**
 * At 3200 ms a round, the phone tips back by 8% (256 ms), the ticket is gone at 70% (2240 ms) and
 * the shop is squashed at 72% (2304 ms). When you move one of these keyframes, check the other two
 * parts as well.
 */
const FLIGHT_MS = 3200;
const flight = { animationDuration: FLIGHT_MS, animationIterationCount: 'infinite' } as const;

/** An order flies from a phone to the restaurant, which thinks about it. */
export function WaitingScene() {
  // Later parts cover earlier ones: the ticket has to come after the phone and the shop to fly in
  // front of both, and the bubble lies over the shop's corner.
  return (
    <Stage sky={['#FFE6D1', '#FFF6EE']} ground="#CDEBC1">
      <Cloud x={58} y={92} delay={0} />
      <Cloud x={176} y={70} delay={-3500} />
      <Phone />
      <Shop />
      <Ticket />
      <Bubble />
    </Stage>
  );
}

/**
 * Leans at -5 degrees, tips back to -9 as the ticket comes out, swings slightly past its resting
 * angle to -4 and settles. It turns about the bottom edge, so its foot stays put.
 */
function Phone() {
  return (
    <Part
      box={[44, 138, 76, 128]}
      motion={{
        ...flight,
        transformOrigin: 'bottom',
        animationTimingFunction: 'ease-in-out',
        animationName: {
          '0%': { transform: [{ rotate: '-5deg' }] },
          '8%': { transform: [{ rotate: '-9deg' }] },
          '18%': { transform: [{ rotate: '-4deg' }] },
          '100%': { transform: [{ rotate: '-5deg' }] },
        },
      }}
    >
      <Fade id="phoneCase" from="#5B6170" to="#2F333D" />
      <Fade id="phoneScreen" from="#FFFFFF" to="#FFEBDD" />
      <Rect x={50} y={144} width={64} height={116} rx={14} fill="url(#phoneCase)" />
      <Rect x={55} y={149} width={54} height={106} rx={10} fill="url(#phoneScreen)" />
      <Circle cx={82} cy={180} r={15} fill="#FFD9C2" />
      <Path d="M71 180h22a11 10 0 0 1-22 0Z" fill={colors.primary} />
      <Path
        d="M76 174q2-4 0-7M83 174q2-4 0-7"
        stroke={colors.primary}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Rect x={63} y={204} width={38} height={5} rx={2.5} fill="#FFC9A8" />
      <Rect x={63} y={214} width={26} height={5} rx={2.5} fill="#FFDCC6" />
      <Rect x={63} y={230} width={38} height={13} rx={6.5} fill={colors.primary} />
    </Part>
  );
}

/**
 * Stands still until 66%, then swallows the ticket: wide and low at 72%, narrow and tall at 80%,
 * at rest again from 88%. The origin at the bottom keeps it on the ground. The awning has five
 * stripes of 28 units from x = 206 to 346, coloured for even numbers and white for odd ones, under
 * a bar that reaches 2 units further on both sides.
 */
function Shop() {
  return (
    <Part
      box={[196, 84, 160, 182]}
      motion={{
        ...flight,
        transformOrigin: 'bottom',
        animationTimingFunction: 'ease-in-out',
        animationName: {
          '0%': { transform: [{ scaleX: 1 }, { scaleY: 1 }] },
          '66%': { transform: [{ scaleX: 1 }, { scaleY: 1 }] },
          '72%': { transform: [{ scaleX: 1.03 }, { scaleY: 0.96 }] },
          '80%': { transform: [{ scaleX: 0.99 }, { scaleY: 1.02 }] },
          '88%': { transform: [{ scaleX: 1 }, { scaleY: 1 }] },
          '100%': { transform: [{ scaleX: 1 }, { scaleY: 1 }] },
        },
      }}
    >
      <Fade id="shopWall" from="#FFFBF6" to="#FFD9BC" />
      <Fade id="shopDoor" from="#C97A3D" to="#9A5220" />
      <Fade id="shopWindow" from="#BDEBF7" to="#7FCBE4" />
      <Fade id="shopAwning" from="#FF8A4D" to={colors.primaryDark} />
      <Ellipse cx={276} cy={258} rx={76} ry={7} fill="#7DB06C" opacity={0.35} />
      <Rect x={214} y={126} width={124} height={132} rx={10} fill="url(#shopWall)" />
      <Rect x={225} y={178} width={62} height={46} rx={8} fill="url(#shopWindow)" />
      <Path d="M234 218 256 182h12L246 218Z" fill="#FFFFFF" opacity={0.5} />
      <Rect x={221} y={224} width={70} height={9} rx={4.5} fill="#D98A4E" />
      <Rect x={298} y={176} width={30} height={82} rx={8} fill="url(#shopDoor)" />
      <Circle cx={304} cy={220} r={2.5} fill="#FFD55C" />
      {[0, 1, 2, 3, 4].map((stripe) => (
        <Path
          key={stripe}
          d={`M${206 + stripe * 28} 134h28v22a14 13 0 0 1-28 0Z`}
          fill={stripe % 2 ? '#FFFDFB' : 'url(#shopAwning)'}
        />
      ))}
      <Rect x={204} y={126} width={144} height={13} rx={6.5} fill={colors.primaryDark} />
      <Rect x={246} y={92} width={60} height={30} rx={10} fill={colors.primary} />
      <Path
        d="M264 99v6q0 4 4 4t4-4v-6M268 99v16M286 115V99q-5 4-5 10h5"
        stroke="#FFFFFF"
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Part>
  );
}

/**
 * The box is centred at 82, 171, in line with the middle of the phone. The last offset of 174, 30
 * leads to 256, 201, the centre of the shop's window, so moving the phone or the shop means new
 * offsets here. Moving comes before rotating and scaling, which keeps the offsets in stage units.
 * From 70% on the ticket is invisible and holds its place, so the return to the phone is not seen.
 */
function Ticket() {
  return (
    <Part
      box={[62, 146, 40, 50]}
      motion={{
        ...flight,
        opacity: 0,
        animationName: {
          '0%': {
            opacity: 0,
            transform: [{ translateX: 0 }, { translateY: 20 }, { rotate: '-6deg' }, { scale: 0.5 }],
          },
          '14%': {
            opacity: 1,
            transform: [{ translateX: 8 }, { translateY: -26 }, { rotate: '-12deg' }, { scale: 1 }],
          },
          '40%': {
            opacity: 1,
            transform: [{ translateX: 84 }, { translateY: -54 }, { rotate: '4deg' }, { scale: 1.05 }],
          },
          '62%': {
            opacity: 1,
            transform: [{ translateX: 158 }, { translateY: 6 }, { rotate: '14deg' }, { scale: 0.8 }],
          },
          '70%': {
            opacity: 0,
            transform: [{ translateX: 174 }, { translateY: 30 }, { rotate: '16deg' }, { scale: 0.4 }],
          },
          '100%': {
            opacity: 0,
            transform: [{ translateX: 174 }, { translateY: 30 }, { rotate: '16deg' }, { scale: 0.4 }],
          },
        },
      }}
    >
      <Fade id="ticket" from="#FFFFFF" to="#FFE6D5" />
      <Path
        d="M66 154q0-5 5-5h22q5 0 5 5v38l-5.500-4-5.500 4-5-4-5 4-5.500-4-5.500 4Z"
        fill="url(#ticket)"
        stroke="#F4C9AE"
        strokeWidth={1}
      />
      <Circle cx={82} cy={160} r={5.5} fill={colors.secondary} />
      <Rect x={72} y={170} width={20} height={3.5} rx={1.75} fill="#FFC9A8" />
      <Rect x={72} y={177} width={13} height={3.5} rx={1.75} fill="#FFC9A8" />
    </Part>
  );
}

/**
 * The outline stands still, and each dot is a part of its own so that it can move alone. A dot
 * hops in the first half of its 1200 ms and peaks after 300 ms; with delays of 0, 180 and 360 ms
 * the peaks come at 300, 480 and 660 ms. The last dot is down at 960 ms, which leaves a short
 * pause before the next wave.
 */
function Bubble() {
  return (
    <>
      <Part box={[300, 58, 72, 52]}>
        <Path
          d="M319 62h34a15 15 0 0 1 0 30h-24l-9 11q-3 3-3-1v-10a15 15 0 0 1 2-30Z"
          fill="#FFFFFF"
          stroke="#FFE0CE"
          strokeWidth={1.5}
        />
      </Part>
      {[322, 336, 350].map((x, index) => (
        <Part
          key={x}
          box={[x - 5, 72, 10, 10]}
          motion={{
            animationDuration: 1200,
            animationDelay: index * 180,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'ease-in-out',
            animationName: {
              '0%': { opacity: 0.3, transform: [{ translateY: 0 }] },
              '25%': { opacity: 1, transform: [{ translateY: -4 }] },
              '50%': { opacity: 0.3, transform: [{ translateY: 0 }] },
              '100%': { opacity: 0.3, transform: [{ translateY: 0 }] },
            },
          }}
        >
          <Circle cx={x} cy={77} r={4} fill={colors.primary} />
        </Part>
      ))}
    </>
  );
}

/**
 * The box and the path are both built from x and y, so the same cloud can stand anywhere. It
 * drifts from -12 to 14 and back, 7000 ms each way. The delay of -3500 ms puts the second cloud in
 * the middle of its first pass at the start, at an offset of 1, so the two do not move in step.
 */
function Cloud({ x, y, delay }: { x: number; y: number; delay: number }) {
  return (
    <Part
      box={[x - 34, y - 20, 68, 40]}
      motion={{
        animationDuration: 7000,
        animationDelay: delay,
        animationDirection: 'alternate',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
        animationName: {
          from: { transform: [{ translateX: -12 }] },
          to: { transform: [{ translateX: 14 }] },
        },
      }}
    >
      <Path
        d={`M${x - 20} ${y + 12}a10 10 0 0 1 1-20 15 15 0 0 1 27-4 12 12 0 0 1 12 24Z`}
        fill="#FFFFFF"
        opacity={0.9}
      />
    </Part>
  );
}
