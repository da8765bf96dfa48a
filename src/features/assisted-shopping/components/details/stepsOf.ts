import type { Translate } from '@/core/i18n/useTranslate';
import { formatDate } from '@/core/utils/times';
import { getRuvoTandleStatusLabel, isKnownStatus } from '../../status';
import type { RuvoTandleTimeLog } from '../../types';

/** The steps of the timeline. Statuses that the app does not know have none. */
export const stepsOf = (logs: RuvoTandleTimeLog[] | null | undefined, t: Translate) =>
  (logs ?? [])
    .filter(({ status }) => isKnownStatus(status))
    .map(({ id, status, dateAdded }) => ({
      id,
      label: getRuvoTandleStatusLabel(status, t),
      time: formatDate(dateAdded, 'dd MMM, hh:mm a') || '—',
    }));
