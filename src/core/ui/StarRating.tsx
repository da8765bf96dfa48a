import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon } from './Icon';
import { starGlyphs } from './starGlyphs';

type Props = { rating: number; starSize?: number; color?: string };

export function StarRating({ rating, starSize = 20, color }: Props) {
  return (
    <View accessible role="img" aria-label={`${rating} of 5 stars`} style={styles.row}>
      {starGlyphs(rating).map((glyph, index) => (
        <Icon
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place in the row
          key={index}
          name={glyph}
          size={starSize}
          color={color ?? (glyph === 'star-outline' ? colors.warning : colors.ratingStar)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
