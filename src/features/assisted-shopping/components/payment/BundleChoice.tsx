import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import type { RuvoTandleParcel } from '../../types';

type Props = { orders: RuvoTandleParcel[]; chosenIds: number[]; onToggle: (id: number) => void };

/** Chooses the orders that go into the same bag. */
export function BundleChoice({ orders, chosenIds, onToggle }: Props) {
  return (
    <View style={styles.list}>
      <CustomText style={styles.heading}>Select items to bundle</CustomText>
      {orders.map(({ id, name, trackingId, pin }) => {
        const isChosen = chosenIds.includes(id);
        return (
          <Press
            key={id}
            role="checkbox"
            aria-checked={isChosen}
            onPress={() => onToggle(id)}
            style={[styles.row, isChosen && styles.chosen]}
          >
            <View style={styles.texts}>
              <CustomText numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
                {name}
              </CustomText>
              <CustomText style={styles.details}>{`${trackingId}  ·  PIN ${pin}`}</CustomText>
            </View>
            <Icon
              name={isChosen ? 'check-circle' : 'circle-outline'}
              size={22}
              color={isChosen ? colors.primary : colors.textMuted}
            />
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  heading: {
    color: colors.textMuted,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  row: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.card,
    borderLeftWidth: 3,
    borderColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  chosen: { backgroundColor: colors.primaryLight, borderColor: colors.primary },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  chosenName: { color: colors.primary },
  details: { color: colors.textMuted, fontSize: fontSizes.sm },
});
