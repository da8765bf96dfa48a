import type { SavedAddress } from '@/features/profile/types';
import { type Item, Records } from '../../core/records';

export type Address = Item & SavedAddress & { userId: number; isSelected: boolean };

export const addresses = new Records<Address>('addresses');

/** The address that the customer last chose for deliveries. */
export function deliveryAddressOf(userId: number): Address | undefined {
  return addresses.all(userId).find(({ isSelected }) => isSelected);
}
