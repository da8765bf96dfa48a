import { tints } from '@/core/config/theme';

type StatusStyle = { pill: { backgroundColor?: string }; text: { color?: string } };

const { waiting, underWay, completed, ended } = tints;

const STATUS_TINTS: Record<string, { color: string; background: string } | undefined> = {
  pending: waiting,
  submitted: waiting,
  ongoing: underWay,
  accepted: underWay,
  processing: underWay,
  completed,
  cancelled: ended,
  rejected: ended,
};

/**
 * Colours of a service booking's status. An unknown status keeps the colours of the component that shows it.
 */
export function getBookingStatusStyle(status: string | null | undefined): StatusStyle {
  const tint = STATUS_TINTS[status?.toLowerCase() ?? ''];
  return { pill: { backgroundColor: tint?.background }, text: { color: tint?.color } };
}
