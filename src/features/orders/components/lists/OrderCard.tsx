import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation } from '@/core/utils/routes';
import { foodCardLabels } from '@/core/utils/statusLabels';
import { useDeleteOrder } from '@/features/checkout/deleteOrderApi';
import type { FoodOrderSummary } from '../../types';
import { CardContent, cardStyles } from './CardContent';
import { OrderCardActions } from './OrderCardActions';

const STATUS_COLORS: Record<string, string | undefined> = {
  waiting_for_approval: colors.warning,
  accepted: colors.positive,
  rider_accepted: colors.accepted,
  rider_picked: colors.primary,
  delivered: colors.positive,
  cancelled: colors.danger,
};

/** A cart or a food order in a list. */
export function OrderCard({ order }: { order: FoodOrderSummary }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, status, restaurantId, totalItems } = order;
  const isCart = status === 'local';
  const hasEnded = status === 'delivered' || status === 'cancelled';
  const items = t(totalItems === 1 ? 'orderCard.items.singular' : 'orderCard.items.plural', {
    count: totalItems,
  });

  function open() {
    if (isCart) navigation.navigate('MyCart', { orderId: id, restaurantId });
    else navigation.navigate(hasEnded ? 'OrderDetails' : 'TrackOrder', { id });
  }

  return (
    <View style={cardStyles.card}>
      <Press onPress={open} style={cardStyles.content}>
        <CardContent
          heading={t('orderCard.orderId', { id })}
          date={order.formattedDate}
          isBesideButton={isCart}
          picture={
            <Picture
              source={order.imageURL}
              fallback={restPlaceholder}
              priority="high"
              style={cardStyles.picture}
            />
          }
          name={order.restaurantName}
          address={order.address}
          amount={order.totalPayable}
          items={`(${items})`}
          status={foodCardLabels[status]}
          statusColor={STATUS_COLORS[status] ?? colors.info}
        />
      </Press>
      {isCart ? <DeleteButton order={order} /> : <OrderCardActions order={order} hasEnded={hasEnded} />}
    </View>
  );
}

function DeleteButton({ order: { id, restaurantId } }: { order: FoodOrderSummary }) {
  const t = useTranslate();
  const deleteOrder = useDeleteOrder();

  function ask() {
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('orderCard.deleteAlert.title'),
      message: t('orderCard.deleteAlert.message'),
      confirmText: t('orderCard.deleteAlert.confirmText'),
      onConfirm: () => deleteOrder.mutate({ orderId: id, restaurantId }),
    });
  }

  return (
    <>
      <Press
        aria-label={t('orderCard.accessibility.deleteButton')}
        hitSlop={20}
        onPress={ask}
        style={styles.delete}
      >
        <Icon name="close" size={14} color={colors.danger} />
      </Press>
      <ActivityModal isVisible={deleteOrder.isPending} />
    </>
  );
}

const styles = StyleSheet.create({
  delete: { ...disc(24, colors.dangerLight), position: 'absolute', top: 12, right: 12 },
});
