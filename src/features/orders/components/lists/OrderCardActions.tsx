import { View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppNavigation } from '@/core/utils/routes';
import type { FoodOrderSummary } from '../../types';
import { useOrderAgain } from '../useOrderAgain';
import { cardStyles } from './CardContent';
import { Pill, pillStyles } from './Pill';

/** The buttons of an `OrderCard`. They lie on top of it, because the card itself is one big button. */
export function OrderCardActions({ order, hasEnded }: { order: FoodOrderSummary; hasEnded: boolean }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const orderAgain = useOrderAgain();
  const { id, status, isRated } = order;

  return (
    <View style={cardStyles.buttons}>
      {status === 'delivered' && (
        <Pill
          label={t(isRated ? 'orderCard.buttons.rated' : 'orderCard.buttons.rate')}
          color={isRated ? colors.placeholder : colors.primary}
          disabled={Boolean(isRated)}
          onPress={() => navigation.navigate('OrderRating', { orderId: id })}
          style={isRated ? pillStyles.done : pillStyles.outlined}
        />
      )}
      {hasEnded ? (
        <Pill
          label={t('orderCard.buttons.reorder')}
          color={colors.white}
          onPress={() => orderAgain(id)}
          style={pillStyles.filled}
        />
      ) : (
        <Pill
          label={t('orderCard.buttons.track')}
          color={colors.primary}
          onPress={() => navigation.navigate('TrackOrder', { id })}
          style={pillStyles.outlined}
        />
      )}
    </View>
  );
}
