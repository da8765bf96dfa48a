import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { openPlaceInMaps } from '@/core/utils/phoneApps';
import type { RuvoTandleWarehouse } from '../../types';
import { pointOf } from '../warehousePoint';
import { NumberBadge } from './NumberBadge';
import { useIsChosen, type WarehouseChoice } from './useIsChosen';

type Props = {
  warehouse: RuvoTandleWarehouse;
  number: number;
  choice: WarehouseChoice;
  onChoose: (warehouse: RuvoTandleWarehouse) => void;
};

export function WarehouseRow({ warehouse, number, choice, onChoose }: Props) {
  const isChosen = useIsChosen(choice, warehouse.id);
  const point = pointOf(warehouse);
  return (
    <View style={[styles.row, isChosen && styles.chosen]}>
      <Press aria-selected={isChosen} onPress={() => onChoose(warehouse)} style={styles.main}>
        <NumberBadge number={number} isChosen={isChosen} />
        <CustomText numberOfLines={2} style={styles.address}>
          {warehouse.address}
        </CustomText>
      </Press>
      {point && (
        <Press
          aria-label="Directions"
          hitSlop={6}
          onPress={() => openPlaceInMaps(point, warehouse.address)}
          style={styles.directions}
        >
          <Icon name="navigation-variant-outline" size={20} color={colors.primary} />
        </Press>
      )}
    </View>
  );
}

export const ROW_HEIGHT = 76;

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  chosen: { backgroundColor: colors.card },
  main: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { flex: 1, color: colors.textMain, fontSize: fontSizes.base, lineHeight: 19 },
  directions: disc(38, colors.primaryLight),
});
