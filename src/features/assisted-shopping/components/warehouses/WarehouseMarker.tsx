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
  return (
    <MapMarker
      at={at}
      anchor={[0.5, 0.5]}
      look={isChosen}
      onPress={() => onChoose(warehouse)}
      testID={`collection point ${number}`}
    >
      <NumberBadge number={number} isChosen={isChosen} />
    </MapMarker>
  );
}
