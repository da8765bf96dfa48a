/*
 * Sets up the fixed list of riders that orders and chats refer to by id.
 */
import { Records } from '../core/records';

export const riders = new Records('riders', [
  rider(1, 'Amir Hakim', 'amir', 'WXB 4821', 4.9),
  rider(2, 'Devi Raman', 'devi', 'VCK 1170', 4.8),
  rider(3, 'Hafiz Yusof', 'hafiz', 'BQD 7306', 4.7),
  rider(4, 'Jun Wong', 'jun', 'WA 5518 T', 4.6),
  rider(5, 'Kumar Pillai', 'kumar', 'VEG 2094', 5),
  rider(6, 'Lim Wei', 'wei', 'BRT 6642', 4.5),
]);

function rider(id: number, name: string, picture: string, vehicleNumber: string, avgRating: number) {
  // The id is also the last digit of the phone number, so a two-digit id would make that number
  // longer.
  const profileImage = `/pictures/people/rider-${picture}.webp`;
  return { id, name, phoneNumber: `+6012987000${id}`, profileImage, vehicleNumber, avgRating };
}
