import { LinearGradient, Stop } from 'react-native-svg';

/** A gradient from top to bottom that makes flat shapes look soft. */
export function Fade({ id, from, to }: { id: string; from: string; to: string }) {
  return (
    <LinearGradient id={id} x1="0" y1="0" x2="0.25" y2="1">
      <Stop offset="0" stopColor={from} />
      <Stop offset="1" stopColor={to} />
    </LinearGradient>
  );
}
