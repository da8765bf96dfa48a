import type { ParcelVehicle } from '../../types';

/** What fits into a vehicle. */
export const vehicleText = ({ sizeDetails, maxWeight }: ParcelVehicle) =>
  `${sizeDetails} - max ${maxWeight} KG`;
