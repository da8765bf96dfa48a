import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon } from './Icon';
import { Press } from './Press';

export type Stars = 1 | 2 | 3 | 4 | 5;

type Props = {
  /** What is rated, for screen readers. */
  label: string;
  /** 0 when nothing is chosen. */
  rating: number;
  onChange: (rating: Stars) => void;
  size?: number;
};

export function StarInput({ label, rating, onChange, size = 36 }: Props) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {STARS.map((star) => (
        <Press
          key={star}
          role="radio"
          aria-label={star === 1 ? '1 star' : `${star} stars`}
          aria-checked={star === rating}
          hitSlop={4}
          onPress={() => onChange(star)}
        >
          <Icon
            name={star <= rating ? 'star' : 'star-outline'}
            size={size}
            color={star <= rating ? colors.star : colors.placeholder}
          />
        </Press>
      ))}
    </View>
  );
}

const STARS = [1, 2, 3, 4, 5] as const;

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
