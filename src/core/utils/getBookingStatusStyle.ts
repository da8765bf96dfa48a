type StatusStyle = { pill: { backgroundColor?: string }; text: { color?: string } };

const ORANGE: StatusStyle = {
  pill: { backgroundColor: 'rgba(255, 149, 0, 0.1)' },
  text: { color: '#FF9500' },
};
const BLUE: StatusStyle = { pill: { backgroundColor: 'rgba(0, 122, 255, 0.1)' }, text: { color: '#007AFF' } };
const GREEN: StatusStyle = {
  pill: { backgroundColor: 'rgba(52, 199, 89, 0.1)' },
  text: { color: '#34C759' },
};
const RED: StatusStyle = { pill: { backgroundColor: 'rgba(255, 59, 48, 0.1)' }, text: { color: '#FF3B30' } };

const STYLES: Record<string, StatusStyle | undefined> = {
  pending: ORANGE,
  submitted: ORANGE,
  ongoing: BLUE,
  accepted: BLUE,
  processing: BLUE,
  completed: GREEN,
  cancelled: RED,
  rejected: RED,
};

/** Colours of a service booking's status, whatever its case; an unknown one keeps those of its place. */
export function getBookingStatusStyle(status: string | null | undefined): StatusStyle {
  return STYLES[status?.toLowerCase() ?? ''] ?? { pill: {}, text: {} };
}
