import { useState } from 'react';
import { MapMarker } from '@/core/platform/MapView';
import type { Point } from '@/core/platform/types';
import type { RuvoTandleWarehouse } from '../../types';
import { NumberBadge } from './NumberBadge';
import { useIsChosen, type WarehouseChoice } from './useIsChosen';

type Props = {
  warehouse: RuvoTandleWarehouse;
  at: Point;
  number: number;
  choice: WarehouseChoice;
  onChoose: (warehouse: RuvoTandleWarehouse) => void;
};

export function WarehouseMarker({ warehouse, at, number, choice, onChoose }: Props) {
  const isChosen = useIsChosen(choice, warehouse.id);
  // Android draws a marker again only when it is told to. Most never change.
  const [wasChosen, setWasChosen] = useState(isChosen);
  if (isChosen && !wasChosen) setWasChosen(true);
  return (
    <MapMarker
      at={at}
      anchor={[0.5, 0.5]}
      redraws={wasChosen}
      onPress={() => onChoose(warehouse)}
      testID={`collection point ${number}`}
    >
      <NumberBadge number={number} isChosen={isChosen} />
    </MapMarker>
  );
}
