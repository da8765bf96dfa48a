import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import type { ParcelAddressDetails } from '@/core/store/onDemandParcelSlice';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { shownAddress } from '../parcelPoints';

type Props = { label: string; placeholder: string; details: ParcelAddressDetails; isReceiver: boolean };

/** One end of the parcel's way. A press opens the map. */
export function AddressField({ label, placeholder, details, isReceiver }: Props) {
  const navigation = useAppNavigation();
  const address = shownAddress(details);
  return (
    <View style={styles.field}>
      <CustomText style={styles.label}>{label}</CustomText>
      <Press
        aria-label={`${label}: ${address || placeholder}`}
        onPress={() => navigation.navigate('OnDemandParcelPickAddress', { isReceiver })}
        style={styles.pill}
      >
        <CustomText numberOfLines={1} style={[styles.address, !address && styles.placeholder]}>
          {address || placeholder}
        </CustomText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { color: colors.muted, fontFamily: fonts.semiBold, fontSize: fontSizes.sm, letterSpacing: 0.5 },
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  address: { color: colors.textMain, fontSize: fontSizes.base },
  placeholder: { color: colors.textMuted },
});
