import type { Point } from '@/core/platform/types';
import type { RuvoTandleWarehouse } from '../../types';

export const pointOf = ({ lat, lng }: RuvoTandleWarehouse): Point => ({
  latitude: Number.parseFloat(lat),
  longitude: Number.parseFloat(lng),
});
