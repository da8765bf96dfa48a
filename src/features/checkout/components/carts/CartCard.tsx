import { StyleSheet, View } from 'react-native';
import deleteIcon from '@/assets/visuals/delete.png';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { alertEmitter } from '@/core/utils/emitters';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { safeParse } from '@/core/utils/safeParse';
import { useDeleteOrder } from '../../deleteOrderApi';
import type { SavedBasket, SavedBasketLine } from '../../types';
import { cardStyles } from './cardStyles';

/** One cart in the list. A press opens its confirmation. */
export function CartCard({ cart }: { cart: SavedBasket }) {
  const { id, restaurantId, restaurantName, address, isOpen, menuItems } = cart;
  const t = useTranslate();
  const navigation = useAppNavigation();
  const deleteOrder = useDeleteOrder();

  const open = () => navigation.navigate('ConfirmOrder', { id, isOpen });

  const askToRemove = () =>
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('cartCard.removeTitle'),
      message: t('cartCard.removeMessage'),
      confirmText: t('cartCard.removeConfirm'),
      onConfirm: () => deleteOrder.mutate({ orderId: id, restaurantId }),
    });

  return (
    <View style={cardStyles.space}>
      <Press onPress={open} style={cardStyles.card}>
        <View style={cardStyles.row}>
          <View style={cardStyles.texts}>
            <CustomText style={styles.name}>{restaurantName}</CustomText>
            <CustomText numberOfLines={1} style={styles.muted}>
              {address}
            </CustomText>
          </View>
          <Icon name="chevron-right" size={20} color={colors.textMuted} />
        </View>
        <View style={[cardStyles.lines, styles.besideRemove]}>
          {safeParse<SavedBasketLine>(menuItems).map((line) => (
            <Line key={line.id} {...line} />
          ))}
        </View>
      </Press>
      <View pointerEvents="box-none" style={styles.besideLines}>
        <Press aria-label={`Remove ${restaurantName}`} hitSlop={10} onPress={askToRemove}>
          <Picture source={deleteIcon} fit="contain" style={styles.removeIcon} />
        </Press>
      </View>
      <ActivityModal isVisible={deleteOrder.isPending} />
    </View>
  );
}

function Line({ name, imgURL, quantity, commissionedPrice }: SavedBasketLine) {
  const t = useTranslate();
  const count = t(quantity === 1 ? 'cartCard.items' : 'cartCard.items_plural', { count: quantity });
  return (
    <View style={cardStyles.row}>
      <Picture source={imgURL} fallback={menuPlaceholder} style={cardStyles.picture} />
      <View style={cardStyles.texts}>
        <CustomText numberOfLines={1} style={styles.dish}>
          {name}
        </CustomText>
        <CustomText style={styles.muted}>{`${ringgit(commissionedPrice)} (${count})`}</CustomText>
      </View>
    </View>
  );
}

const HEADER = 66;

const styles = StyleSheet.create({
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  dish: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  muted: { color: colors.textMuted, fontSize: fontSizes.sm },
  besideRemove: { paddingRight: 36 },
  besideLines: { position: 'absolute', top: HEADER, right: 16, bottom: 32, justifyContent: 'center' },
  removeIcon: { width: 24, height: 24 },
});
