import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { statusMapping } from '@/core/utils/statusLabels';
import { useDeleteOrder } from '@/features/checkout/deleteOrderApi';
import type { FoodOrderSummary } from '../../types';
import { OrderCardActions, PILL_HEIGHT } from './OrderCardActions';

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

  function open() {
    if (isCart) navigation.navigate('MyCart', { orderId: id, restaurantId });
    else navigation.navigate(hasEnded ? 'OrderDetails' : 'TrackOrder', { id });
  }

  return (
    <View style={styles.card}>
      <Press onPress={open} style={styles.content}>
        <View style={[styles.header, isCart && styles.besideDelete]}>
          <CustomText numberOfLines={1} style={styles.id}>
            {t('orderCard.orderId', { id })}
          </CustomText>
          <CustomText style={styles.date}>{order.formattedDate}</CustomText>
        </View>
        <View style={styles.main}>
          <Picture
            source={order.imageURL}
            fallback={restPlaceholder}
            priority="high"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <CustomText numberOfLines={2} style={styles.name}>
              {order.restaurantName}
            </CustomText>
            <CustomText numberOfLines={1} style={styles.address}>
              {order.address}
            </CustomText>
            <CustomText style={styles.amount}>
              {ringgit(order.totalPayable)}
              <CustomText style={styles.items}>
                {' '}
                ({t(`orderCard.items.${totalItems === 1 ? 'singular' : 'plural'}`, { count: totalItems })})
              </CustomText>
            </CustomText>
          </View>
        </View>
        <View style={styles.footer}>
          <CustomText style={[styles.status, { color: STATUS_COLORS[status] ?? colors.info }]}>
            {statusMapping[status]}
          </CustomText>
        </View>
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
    <Press
      aria-label={t('orderCard.accessibility.deleteButton')}
      hitSlop={20}
      onPress={ask}
      style={styles.delete}
    >
      <Icon name="close" size={14} color={colors.danger} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  content: { padding: 16, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  besideDelete: { paddingRight: 32 },
  id: { flex: 1, color: colors.textMuted, fontSize: fontSizes.sm },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
  delete: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dangerLight,
    borderRadius: 12,
  },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: borderRadius.lg },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  address: { color: colors.textMuted, fontSize: fontSizes.sm },
  amount: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  items: { color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
  footer: {
    minHeight: PILL_HEIGHT + 12,
    paddingTop: 12,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  status: { fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
