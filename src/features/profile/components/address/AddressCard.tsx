import { StyleSheet, View } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import userIcon from '@/assets/visuals/userIcon.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { capitalizeWords } from '@/core/utils/words';
import type { SavedAddress } from '../../types';
import { getAddressIcon } from './getAddressIcon';

type Props = {
  address: SavedAddress;
  /** Marks the current delivery address. */
  deliveryAddress?: boolean;
  /** Without it, the card cannot be pressed. */
  onPress?: () => void;
  /** It can't be pressed yet, without looking so. */
  isHeld?: boolean;
  onEdit?: () => void;
};

export function AddressCard({ address, deliveryAddress = false, onPress, isHeld, onEdit }: Props) {
  const t = useTranslate();
  const { name, locationDetail, contactName, contactPhone, noteToRider } = address;
  const content = (
    <>
      {deliveryAddress && (
        <CustomText role="heading" style={styles.heading}>
          {t('addressCard.deliveryAddress')}
        </CustomText>
      )}
      <View style={styles.row}>
        {deliveryAddress ? (
          <Picture source={locationAddress} fit="contain" tintColor={colors.primary} style={styles.picture} />
        ) : (
          <Picture source={getAddressIcon(name)} fit="contain" style={styles.picture} />
        )}
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <CustomText numberOfLines={1} style={styles.label}>
              {capitalizeWords(name)}
            </CustomText>
            {onEdit && (
              <Press aria-label={`${t('addressCard.edit')} ${name ?? ''}`} hitSlop={20} onPress={onEdit}>
                <CustomText style={styles.edit}>{t('addressCard.edit')}</CustomText>
              </Press>
            )}
          </View>
          <CustomText style={styles.address}>{capitalizeWords(address.address)}</CustomText>
          {!!locationDetail && (
            <View style={styles.detail}>
              <CustomText style={styles.detailLabel}>Location Detail</CustomText>
              <CustomText numberOfLines={1} style={styles.detailText}>
                {locationDetail}
              </CustomText>
            </View>
          )}
          <View style={styles.contact}>
            <Picture source={userIcon} fit="contain" tintColor={colors.muted} style={styles.person} />
            <CustomText style={styles.contactText}>{contactName}</CustomText>
            <View style={styles.divider} />
            <CustomText style={[styles.contactText, styles.phone]}>{contactPhone}</CustomText>
          </View>
          {!!noteToRider && (
            <CustomText style={styles.contactText}>
              <CustomText style={styles.note}>Note</CustomText> - {noteToRider}
            </CustomText>
          )}
        </View>
      </View>
    </>
  );
  const style = [styles.card, !deliveryAddress && styles.saved];
  return onPress ? (
    <Press disabled={isHeld} onPress={onPress} style={style}>
      {content}
    </Press>
  ) : (
    <View style={style}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: colors.white },
  saved: { ...cardFrame, marginHorizontal: 16 },
  heading: { marginBottom: 12, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 32, height: 32 },
  texts: { flex: 1, gap: 6 },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  edit: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  address: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: fontSizes.sm * 1.5 },
  detail: {
    gap: 2,
    marginVertical: 2,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  detailLabel: { color: colors.textMuted, fontSize: fontSizes.xs },
  detailText: { color: colors.textMain, fontSize: fontSizes.sm },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  person: { width: 14, height: 14 },
  divider: { width: 1, height: 12, backgroundColor: colors.border },
  contactText: { flexShrink: 1, color: colors.muted, fontSize: fontSizes.sm },
  /** A long name takes more lines instead. */
  phone: { flexShrink: 0 },
  note: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
