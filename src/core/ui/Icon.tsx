import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import icons from '@/assets/icons/icons.json';

/**
 * Names of the Material Design Icons in use. To add one, write its name where you need it and run `npm run
 * icons`.
 */
export type IconName = keyof typeof icons;

type Props = { name: IconName; size: number; color: string; style?: StyleProp<TextStyle> };

/** An icon beside a text or inside a labelled button: screen readers skip it. */
export function Icon({ name, size, color, style }: Props) {
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[{ fontSize: size, color }, style, styles.glyph]}
    >
      {String.fromCodePoint(icons[name])}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'Icons' } });
