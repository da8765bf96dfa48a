import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import icons from '@/assets/icons/icons.json';

/** The names of Material Design Icons that are in use. For another one write it down, then run `npm run icons`. */
export type IconName = keyof typeof icons;

type Props = { name: IconName; size: number; color: string; style?: StyleProp<TextStyle> };

/** A glyph beside a text or in a labelled button. Screen readers skip it. */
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
