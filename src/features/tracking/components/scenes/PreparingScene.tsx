/*
 * Draws a looping scene of a wok that tosses food over a fire. `PreparingScene` paints from back
 * to front: steam, stove, flames, food and finally the wok, so the food sinks behind the wok
 * between throws. The wok and the food share the timing in `toss`, while steam and flames run at
 * their own pace. `PIECES` sets the flight of each piece and `shapes` its look, joined by the id.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Fade } from './Fade';
import { Part, Stage } from './Stage';

/**
 * One throw of the wok and one flight of a piece both last this long. With equal durations, the
 * small delays in `PIECES` stay the same in every round.
 */
const TOSS_MS = 1500;
const toss = { animationDuration: TOSS_MS, animationIterationCount: 'infinite' } as const;

/** Food thrown up from the wok: where it starts, how far it drifts and how high it flies. */
const PIECES = [
  { id: 'tomato', x: 158, drift: -22, height: 96, delay: 0 },
  { id: 'leaf', x: 178, drift: -8, height: 122, delay: 70 },
  { id: 'prawn', x: 198, drift: 6, height: 108, delay: 20 },
  { id: 'carrot', x: 214, drift: 20, height: 128, delay: 110 },
  { id: 'pea', x: 228, drift: 30, height: 84, delay: 50 },
] as const;

/** A wok on the fire. */
export function PreparingScene() {
  // A piece waits until 14%, peaks at 46% and is back in the wok at 78%. For the tomato that is
  // 210, 690 and 1170 ms, close to the wok's upward flick at 360 ms and its dip at 1200 ms. Easing
  // out on the way up and in on the way down imitates gravity. The rest of the drift, -22 / 3 or
  // about -7 for the tomato, is undone behind the wok, and a full turn of 360 degrees looks like 0
  // when the loop restarts.
  return (
    <Stage sky={['#FFE3CC', '#FFF4EA']} ground="#FFC9A3">
      {[150, 195, 240].map((x, index) => (
        <Steam key={x} x={x} delay={index * 700} />
      ))}
      <Part box={[120, 236, 150, 44]}>
        <Fade id="stove" from="#5A606E" to="#383C46" />
        <Rect x={128} y={262} width={134} height={14} rx={7} fill="url(#stove)" />
        <Rect x={150} y={256} width={90} height={9} rx={4} fill="#737A89" />
      </Part>
      {[166, 186, 206, 226].map((x, index) => (
        <Flame key={x} x={x} delay={index * 130} />
      ))}
      {PIECES.map(({ id, x, drift, height, delay }) => (
        <Part
          key={id}
          box={[x - 14, 172, 28, 28]}
          motion={{
            ...toss,
            animationDelay: delay,
            animationName: {
              '0%': { transform: [{ translateX: 0 }, { translateY: 6 }, { rotate: '0deg' }] },
              '14%': {
                transform: [{ translateX: 0 }, { translateY: 6 }, { rotate: '0deg' }],
                animationTimingFunction: 'ease-out',
              },
              '46%': {
                transform: [{ translateX: drift }, { translateY: -height }, { rotate: '190deg' }],
                animationTimingFunction: 'ease-in',
              },
              '78%': { transform: [{ translateX: drift / 3 }, { translateY: 6 }, { rotate: '360deg' }] },
              '100%': { transform: [{ translateX: 0 }, { translateY: 6 }, { rotate: '360deg' }] },
            },
          }}
        >
          <G x={x} y={186}>
            {shapes[id]}
          </G>
        </Part>
      ))}
      <Part
        box={[98, 160, 244, 96]}
        motion={{
          ...toss,
          animationTimingFunction: 'ease-in-out',
          transformOrigin: '40% 90%',
          animationName: {
            '0%': { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
            '12%': { transform: [{ translateY: 5 }, { rotate: '5deg' }] },
            '24%': { transform: [{ translateY: -7 }, { rotate: '-7deg' }] },
            '50%': { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
            '80%': { transform: [{ translateY: 4 }, { rotate: '2deg' }] },
            '100%': { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
          },
        }}
      >
        <Fade id="wok" from="#6A7180" to="#2E323B" />
        <Fade id="grip" from="#D98A4E" to="#A85B26" />
        <Rect
          x={264}
          y={184}
          width={72}
          height={13}
          rx={6.5}
          fill="url(#grip)"
          transform="rotate(-11 264 190)"
        />
        <Rect x={102} y={188} width={20} height={10} rx={5} fill="#4A4F5C" />
        <Path d="M114 190C116 226 150 250 195 250S274 226 276 190Z" fill="url(#wok)" />
        <Path
          d="M128 206C136 226 156 238 178 241"
          stroke="#FFFFFF"
          strokeWidth={5}
          strokeLinecap="round"
          opacity={0.22}
          fill="none"
        />
        <Ellipse cx={195} cy={190} rx={81} ry={13} fill="#8A92A3" />
        <Ellipse cx={195} cy={191} rx={75} ry={10} fill="#3A3F4A" />
        <Ellipse cx={195} cy={193} rx={62} ry={7} fill="#F6B23C" />
        <Path
          d="M146 193q8-6 16 0t16 0 16 0 16 0 16 0 16-1"
          stroke="#FFD77A"
          strokeWidth={3}
          strokeLinecap="round"
          fill="none"
        />
        <Circle cx={168} cy={191} r={4} fill="#5DBB63" />
        <Circle cx={214} cy={192} r={4} fill="#F0593E" />
      </Part>
    </Stage>
  );
}

/**
 * Each key must match an id in `PIECES`. The drawings are centred on 0, 0 and moved to x, 186 by
 * the group around them, which is the middle of a box of 28 by 28 that starts at x - 14, 172. That
 * makes a piece spin about its own centre, with 14 units of room on each side.
 */
const shapes = {
  tomato: (
    <>
      <Circle r={11} fill="#F0593E" />
      <Circle r={7} fill="#FF8A6B" />
      <Circle cx={-3} cy={-4} r={2.5} fill="#FFFFFF" opacity={0.7} />
    </>
  ),
  leaf: (
    <>
      <Path d="M-11 6C-10-8 2-13 12-10 13 1 4 12-11 6Z" fill="#5DBB63" />
      <Path d="M-9 5C-2 2 4-3 9-8" stroke="#B6E5B0" strokeWidth={2} strokeLinecap="round" fill="none" />
    </>
  ),
  prawn: (
    <>
      <Path d="M8-9A10 10 0 1 0 9 7" stroke="#FF9472" strokeWidth={8} strokeLinecap="round" fill="none" />
      <Path d="M4-8A8 8 0 0 0-6 0" stroke="#FFD2C0" strokeWidth={2.5} strokeLinecap="round" fill="none" />
    </>
  ),
  carrot: (
    <>
      <Circle r={9} fill="#FF9A2E" />
      <Circle r={4} fill="#FFC069" />
    </>
  ),
  pea: (
    <>
      <Circle r={6} fill="#7BCB6B" />
      <Circle cx={-2} cy={-2} r={2} fill="#D6F3CB" />
    </>
  ),
};

/**
 * Stretches from the bottom of its box, so the foot stays on the stove while the tip flickers. It
 * gets narrower as it gets taller. Going up and back takes 2 * 420 = 840 ms, and the delays of 0,
 * 130, 260 and 390 ms spread the four flames over almost half of that.
 */
function Flame({ x, delay }: { x: number; delay: number }) {
  return (
    <Part
      box={[x - 11, 236, 22, 28]}
      motion={{
        animationDuration: 420,
        animationDelay: delay,
        animationDirection: 'alternate',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
        transformOrigin: 'bottom',
        animationName: {
          from: { transform: [{ scaleY: 0.75 }, { scaleX: 1.05 }] },
          to: { transform: [{ scaleY: 1.1 }, { scaleX: 0.9 }] },
        },
      }}
    >
      <Path d={`M${x} 238c8 9 10 14 9 18a9 8 0 0 1-18 0c-1-5 5-8 9-18Z`} fill="#FF7A2F" />
      <Path d={`M${x} 248c4 5 5 7 4 10a4.500 4 0 0 1-8 0c-1-3 2-5 4-10Z`} fill="#FFD55C" />
    </Part>
  );
}

/**
 * Rises from 28 units below its place to 36 above it and is clearest at 35%, after 840 ms. It is
 * invisible at both ends, so the jump back down is not seen. The opacity of 0 outside the
 * keyframes hides the second and third plume until their delays of 700 and 1400 ms are over.
 */
function Steam({ x, delay }: { x: number; delay: number }) {
  return (
    <Part
      box={[x - 16, 96, 32, 76]}
      motion={{
        opacity: 0,
        animationDuration: 2400,
        animationDelay: delay,
        animationIterationCount: 'infinite',
        animationName: {
          '0%': { opacity: 0, transform: [{ translateY: 28 }, { scaleY: 0.7 }] },
          '35%': { opacity: 0.75, transform: [{ translateY: 6 }, { scaleY: 1 }] },
          '100%': { opacity: 0, transform: [{ translateY: -36 }, { scaleY: 1.2 }] },
        },
      }}
    >
      <Path
        d={`M${x} 166c-12-14 12-22 0-36s10-18 0-30`}
        stroke="#FFFFFF"
        strokeWidth={7}
        strokeLinecap="round"
        fill="none"
      />
    </Part>
  );
}
