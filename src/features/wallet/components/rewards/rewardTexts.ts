import type { Translate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import type { RewardHistoryItem } from '../../rewardsApi';

/** Says what the points were received or spent for. */
export function rewardTexts(item: RewardHistoryItem, t: Translate): { title?: string | null; text: string } {
  const { orderType, points, amount, restaurantName: title } = item;
  const kind = item.type === 'received' ? 'received' : 'spent';
  switch (orderType) {
    case 'pointsConversion':
      return {
        title: 'Rewards conversion',
        text: `Converted ${points ?? 0} points to ${ringgit(amount)}`,
      };
    case 'provider':
      return { title: 'Service Booking', text: t(`rewards.card.${kind}TextProvider`, { points }) };
    case 'parcel':
      return { title, text: t(`rewards.card.${kind}TextParcel`, { points }) };
    default:
      return { title, text: t(`rewards.card.${kind}Text`, { points }) };
  }
}
