import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useSteady } from '@/core/utils/useSteady';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { CartLine } from './CartLine';
import { roomFor } from './stock';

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
  /** The dish that has taken the place of a removed one, under a finger that may still be tapping "Less". */
  const movedUp = useRef<{ id?: number; until: number }>({ until: 0 });
  const change = useSteady((line: OrderMenuLine, quantity: number) => {
    const until = Date.now() + TAPPING_MS;
    const isLess = quantity < line.quantity;
    if (isLess && line.id === movedUp.current.id && Date.now() < movedUp.current.until) {
      movedUp.current.until = until;
      return;
    }
    const next = lines[lines.findIndex(({ id }) => id === line.id) + 1];
    if (quantity < 1) movedUp.current = { id: next?.id, until };
    onChange(line, quantity);
  });
  const isEditable = Boolean(onPress);
  return (
    <FlashList
      data={lines}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <CartLine
          line={item}
          room={roomFor(item, lines)}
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
