import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useSteady } from '@/core/utils/useSteady';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { CartLine } from './CartLine';

/** Taps that follow each other faster are meant for the same dish. */
const TAPPING_MS = 500;

type Props = {
  lines: OrderMenuLine[];
  header: ReactElement;
  footer?: ReactElement;
  onPress?: (line: OrderMenuLine) => void;
  onChange: (line: OrderMenuLine, quantity: number) => void;
  canSwipe?: boolean;
};

/** The list of dishes that can still be changed. */
export function CartLines({ lines, header, footer, onPress, onChange, canSwipe }: Props) {
  const press = useSteady((line: OrderMenuLine) => onPress?.(line));
  const quietUntil = useRef(0);
  const change = useSteady((line: OrderMenuLine, quantity: number) => {
    // A removed dish leaves its place to the next one, under a finger that may still be tapping.
    const isStillTapping = Date.now() < quietUntil.current;
    if (isStillTapping || quantity < 1) quietUntil.current = Date.now() + TAPPING_MS;
    if (!isStillTapping) onChange(line, quantity);
  });
  const isEditable = Boolean(onPress);
  return (
    <FlashList
      data={lines}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <CartLine
          line={item}
          onPress={isEditable ? press : undefined}
          onChange={change}
          canSwipe={canSwipe}
        />
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ItemSeparatorComponent={Divider}
    />
  );
}

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: colors.mutedBorder } });
