import { StyleSheet, View } from 'react-native';
import { borderRadius, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { getBookingStatusStyle } from '@/core/utils/getBookingStatusStyle';

/** A booking's status in its colour. */
export function StatusPill({ status }: { status: string }) {
  const { pill, text } = getBookingStatusStyle(status);
  return (
    <View style={[styles.pill, pill]}>
      <CustomText style={[styles.text, text]}>{status}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: borderRadius.full },
  text: { fontFamily: fonts.semiBold, fontSize: fontSizes.sm, textTransform: 'capitalize' },
});
