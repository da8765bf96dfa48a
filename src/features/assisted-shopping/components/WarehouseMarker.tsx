import { memo, useState } from 'react';
import { MapMarker } from '@/core/platform/MapView';
import type { RuvoTandleWarehouse } from '../types';
import { NumberBadge } from './NumberBadge';
import { pointOf } from './warehousePoint';

type Props = {
  warehouse: RuvoTandleWarehouse;
  number: number;
  isChosen: boolean;
  onChoose: (warehouse: RuvoTandleWarehouse) => void;
};

/** Only the markers whose look changes are drawn again. */
export const WarehouseMarker = memo(({ warehouse, number, isChosen, onChoose }: Props) => {
  const [wasChosen, setWasChosen] = useState(isChosen);
  if (isChosen && !wasChosen) setWasChosen(true);
  return (
    <MapMarker
      at={pointOf(warehouse)}
      anchor={[0.5, 0.5]}
      redraws={wasChosen}
      onPress={() => onChoose(warehouse)}
      testID={`collection point ${number}`}
    >
      <NumberBadge number={number} isChosen={isChosen} />
    </MapMarker>
  );
});
