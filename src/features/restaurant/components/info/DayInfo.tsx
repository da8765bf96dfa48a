/*
 * Shows one day of the week as a bordered row, with the name on the left and the hours on the
 * right, and tints the row when it is the current day.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { formatTime } from '@/core/utils/times';
import { capitalizeWords } from '@/core/utils/words';

type Props = {
  day: string;
  openingTime: string;
  closingTime: string;
  isClosed: boolean;
  isCurrentDay: boolean;
};

export function DayInfo({ day, openingTime, closingTime, isClosed, isCurrentDay }: Props) {
  // The times are formatted only for an open day, so a closed day may carry times without meaning.
  const hours = isClosed ? 'Closed' : `${formatTime(openingTime)} - ${formatTime(closingTime)}`;
  // React Native skips false in a style list, and a later entry wins over an earlier one.
  const text = [styles.text, isCurrentDay && styles.currentText];
  return (
    <View style={[styles.row, isCurrentDay && styles.current]}>
      <CustomText style={text}>{capitalizeWords(day)}</CustomText>
      <CustomText style={text}>{hours}</CustomText>
    </View>
  );
}

/**
 * The suffixes are hex alpha digits, 1A for about 10% and 33 for 20%, so the primary colour has to
 * be written as six hex digits.
 */
const styles = StyleSheet.create({
  row: {
    height: normalizeHeight(44),
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  current: { backgroundColor: `${colors.primary}1A`, borderColor: `${colors.primary}33` },
  text: { color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  currentText: { color: colors.primaryDark },
});
