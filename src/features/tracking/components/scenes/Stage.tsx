import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Circle, Ellipse, Rect } from 'react-native-svg';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { usePlayState } from '../usePlayState';
import { Fade } from './Fade';

const WIDTH = 390;
export const STAGE_HEIGHT = 300;

type StageProps = {
  /** Colours of the sky from top to bottom, and of the ground. */
  sky: [string, string];
  ground: string;
  children: ReactNode;
};

/** The background of the animations above an order. They are drawn in a space of 390 by 300. */
export function Stage({ sky, ground, children }: StageProps) {
  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: sky[0] }]}>
      <View style={styles.stage}>
        <Svg width={WIDTH} height={STAGE_HEIGHT} viewBox={`0 0 ${WIDTH} ${STAGE_HEIGHT}`}>
          <Fade id="stageSky" from={sky[0]} to={sky[1]} />
          <Rect width={WIDTH} height={STAGE_HEIGHT} fill="url(#stageSky)" />
          <Circle cx={195} cy={160} r={128} fill="#FFFFFF" opacity={0.28} />
          <Circle cx={195} cy={160} r={94} fill="#FFFFFF" opacity={0.32} />
          <Ellipse cx={195} cy={322} rx={330} ry={82} fill={ground} />
        </Svg>
        {children}
      </View>
    </View>
  );
}

type PartProps = {
  /** Left, top, width and height of the drawing at rest. */
  box: [number, number, number, number];
  motion?: CSSAnimationProperties & { transformOrigin?: string; opacity?: number };
  children: ReactNode;
};

/** A part of the drawing with its own animation. */
export function Part({ box: [left, top, width, height], motion, children }: PartProps) {
  const animationPlayState = usePlayState();
  return (
    <Animated.View
      style={[
        { position: 'absolute', left, top, width, height },
        motion && { ...motion, animationPlayState },
      ]}
    >
      <Svg width={width} height={height} viewBox={`${left} ${top} ${width} ${height}`}>
        {children}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { height: STAGE_HEIGHT, alignItems: 'center', overflow: 'hidden' },
  stage: {
    width: WIDTH,
    height: STAGE_HEIGHT,
    transform: [{ scale: Math.max(1, SCREEN_WIDTH / WIDTH) }],
  },
});
