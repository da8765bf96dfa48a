/*
 * Shows the details of one voucher in a bottom sheet: a badge if it belongs to the signed-in user,
 * its icon and texts, then a list of labelled values. The voucher comes from the parent and the
 * user's id from the store. getTypeMeta supplies the same icon and texts as on the voucher card,
 * and lines without a value are left out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { Voucher } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { BottomModal } from '@/core/ui/BottomModal';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { formatDate } from '@/core/utils/times';
import { getTypeMeta } from './getTypeMeta';

/**
 * A null voucher shows nothing, whatever isVisible says.
 */
type Props = { isVisible: boolean; voucher: Voucher | null; onClose: () => void };

export function VoucherDetailsModal({ isVisible, voucher, onClose }: Props) {
  const t = useTranslate();
  // Undefined while nobody is signed in. The badge tests it before comparing, because a voucher
  // without a userId would otherwise match: undefined equals undefined.
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  // Must stay below the hooks, which have to run in the same order on every render. Everything
  // after it can rely on a voucher.
  if (!voucher) return null;

  const { icon, iconColor, iconBg, title, subtitle } = getTypeMeta(voucher);
  const { description, restaurantName, minCartValue, maxCapped, expireDate } = voucher;
  // Pairs of label and value, in the order shown. A minimum of 20 becomes "RM 20"; null or 0
  // passes through the && unchanged and is dropped when the lines are drawn. The second argument
  // of t is the default text.
  const lines = [
    [t('voucherDetails.description', 'Description'), description],
    [t('voucherDetails.restaurant', 'Restaurant'), restaurantName],
    [t('voucherDetails.minCartValue', 'Minimum Order'), minCartValue && `RM ${minCartValue}`],
    [t('voucherDetails.maxCapped', 'Maximum Discount'), maxCapped && `RM ${maxCapped}`],
    [t('voucherDetails.expiryDate', 'Expires On'), formatDate(expireDate)],
  ];

  // The !! before each line matters: a bare 0 would be rendered as text outside a text component,
  // which React Native does not allow. The label is also the React key, so no two labels may be
  // the same in any language.
  return (
    <BottomModal
      visible={isVisible}
      title={t('voucherDetails.heading', 'Voucher Details')}
      hasCloseButton
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {userId && voucher.userId === userId && (
          <View style={styles.badge}>
            <Icon name="crown" size={16} color={colors.primaryDark} />
            <CustomText style={styles.exclusive}>
              {t('voucherDetails.exclusive', 'Exclusively for you')}
            </CustomText>
          </View>
        )}
        <View style={styles.info}>
          <View style={[styles.circle, { backgroundColor: iconBg }]}>
            <Icon name={icon} size={28} color={iconColor} />
          </View>
          <View style={styles.texts}>
            <CustomText style={styles.title}>{title}</CustomText>
            <CustomText style={styles.subtitle}>{subtitle}</CustomText>
          </View>
        </View>
        {lines.map(
          ([label, value]) =>
            !!value && (
              <View key={label} style={styles.line}>
                <CustomText style={styles.label}>{label}</CustomText>
                <CustomText style={styles.value}>{value}</CustomText>
              </View>
            ),
        )}
      </ScrollView>
    </BottomModal>
  );
}

/**
 * The circle has no colour of its own; it gets the voucher type's background inline.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  exclusive: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  info: {
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.card,
    borderRadius: borderRadius.xl,
  },
  circle: disc(50),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.base },
  line: { gap: 2, paddingBottom: 12, borderBottomWidth: 1, borderColor: colors.mutedBorder },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
