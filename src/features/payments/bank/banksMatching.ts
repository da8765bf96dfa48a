/*
 * Narrows the banks to those whose displayName contains the search text, ignoring case.
 */
import type { FpxBank } from './fpxApi';

export function banksMatching(searchText: string, banks: FpxBank[]): FpxBank[] {
  // Spaces alone count as no search.
  if (!searchText.trim()) return banks;
  const wanted = searchText.toLowerCase();
  return banks.filter(({ displayName }) => displayName.toLowerCase().includes(wanted));
}
