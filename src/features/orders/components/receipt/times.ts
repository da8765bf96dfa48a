import { formatDate } from '@/core/utils/times';

const MALAYSIA_IS_AHEAD_BY_MS = 8 * 60 * 60_000;

export const orderDate = ({ dateAdded }: { dateAdded: string }) =>
  formatDate(dateAdded, 'dd/MM/yyyy hh:mm a');

/** Always in Malaysian time. */
export const now = () => formatDate(Date.now() + MALAYSIA_IS_AHEAD_BY_MS, 'dd/MM/yyyy, HH:mm');
