import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { DeliveryAddress as Address } from '@/core/store/checkoutSlice';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { capitalizeWords } from '@/core/utils/words';
import { useCheckout } from '../../useCheckout';
import { CheckoutCard } from './CheckoutCard';

/** The delivery address. A press lets the customer choose another. */
export function DeliveryAddress({ address }: { address: Address | null }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { identity } = useCheckout();
  const choose = () =>
    navigation.navigate('Address', {
      openFromProfile: false,
      openFromCheckout: identity,
      showCurrentLocationOption: false,
    });

  const recipient = [address?.contactName, address?.contactPhone].filter(Boolean).join('  ·  ');

  return (
    <Press onPress={choose}>
      <CheckoutCard
        title={t('confirmOrder.delivery.address.title')}
        place={1}
        style={!address && styles.missing}
        aside={
          address ? (
            <CustomText style={styles.change}>{t('confirmOrder.delivery.address.change')}</CustomText>
          ) : (
            <Icon name="plus-circle-outline" size={22} color={colors.primary} />
          )
        }
      >
        <View style={styles.row}>
          <CustomText style={styles.pin}>📍</CustomText>
          {address ? (
            <View style={styles.texts}>
              <CustomText numberOfLines={2} style={styles.title}>
                {capitalizeWords(address.address)}
              </CustomText>
              {!!recipient && <CustomText style={styles.detail}>{recipient}</CustomText>}
              {!!address.noteToRider && (
                <CustomText style={styles.detail}>
                  <CustomText style={styles.note}>Note: </CustomText>
                  {address.noteToRider}
                </CustomText>
              )}
            </View>
          ) : (
            <View style={styles.texts}>
              <CustomText style={styles.title}>Add delivery address</CustomText>
              <CustomText style={styles.detail}>Tap to choose where we deliver to you</CustomText>
            </View>
          )}
        </View>
      </CheckoutCard>
    </Press>
  );
}

const styles = StyleSheet.create({
  missing: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: colors.primary, boxShadow: 'none' },
  change: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  row: { flexDirection: 'row', gap: 12 },
  pin: { fontSize: fontSizes['2xl'] },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  detail: { color: colors.muted, fontSize: fontSizes.sm },
  note: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.sm },
});
