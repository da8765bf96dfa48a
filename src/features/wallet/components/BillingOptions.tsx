import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { type TextKey, useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { useMembersOnly } from './useMembersOnly';

type Option = { label: TextKey; icon: IconName; open: () => void };

/** Shortcuts to bills and top-ups. */
export function BillingOptions() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  const membersOnly = useMembersOnly();
  const options: Option[] = [
    {
      label: 'wallet.billingOptions.rudTopup',
      icon: 'cellphone-arrow-down',
      open: () => navigate('TopupType', { option: 'rudTopup' }),
    },
    {
      label: 'wallet.billingOptions.bills',
      icon: 'receipt-text-outline',
      open: () => navigate('Bill'),
    },
    {
      label: 'wallet.billingOptions.games',
      icon: 'gamepad-variant-outline',
      open: () => navigate('ChooseProvider', { option: 'gameTopup', type: 'topup', subType: 'game' }),
    },
    {
      label: 'wallet.billingOptions.history',
      icon: 'clock-outline',
      open: () => navigate('BillingAndTopupHistory'),
    },
  ];

  return (
    <View style={styles.row}>
      {options.map(({ label, icon, open }) => (
        <Press key={label} onPress={membersOnly(open)} style={styles.option}>
          <View style={styles.tile}>
            <Icon name={icon} size={24} color={colors.white} />
          </View>
          <CustomText numberOfLines={2} style={styles.label}>
            {t(label)}
          </CustomText>
        </Press>
      ))}
    </View>
  );
}

const TILE = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: 8 },
  option: { flex: 1, alignItems: 'center', gap: 6 },
  tile: disc(TILE, colors.primary),
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm, textAlign: 'center' },
});
