/*
 * Draws one bank as a radio button with its logo, its name and a circle that shows the choice. An
 * offline bank stays in the list, but its button is disabled, its look is greyed, and it has no
 * circle. The row does not remember a press: it reports it through onChoose and changes its look
 * when isChosen comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { FpxBank } from './fpxApi';

/**
 * isFirst leaves out the line above the row, so three banks are parted by two lines.
 */
type Props = { bank: FpxBank; isChosen: boolean; isFirst: boolean; onChoose: () => void };

export function BankRow({ bank: { name, logo, offline }, isChosen, isFirst, onChoose }: Props) {
  // Later styles win, so the name of a bank that is both chosen and offline is grey, not in the
  // primary colour. A bank without a logo gets an icon in a frame that shares the logo's size of
  // 34 by 34, which keeps all names in line.
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      disabled={offline}
      onPress={onChoose}
      style={[styles.row, !isFirst && styles.parted, isChosen && styles.chosen]}
    >
      {isChosen && <View style={styles.accent} />}
      {logo ? (
        <Picture source={logo} fit="contain" style={[styles.logo, offline && styles.faint]} />
      ) : (
        <View style={[styles.logo, styles.frame, offline && styles.offlineFrame]}>
          <Icon name="bank-outline" size={20} color={offline ? colors.gray : colors.muted} />
        </View>
      )}
      <CustomText
        numberOfLines={2}
        style={[styles.name, isChosen && styles.chosenName, offline && styles.offlineName]}
      >
        {name}
        {offline && ' (Offline)'}
      </CustomText>
      {!offline && (
        <Icon
          name={isChosen ? 'check-circle' : 'circle-outline'}
          size={22}
          color={isChosen ? colors.primary : colors.border}
        />
      )}
    </Press>
  );
}

/**
 * The accent bar is positioned absolutely, so it takes no part in the row's gap and the content
 * does not shift when a bank is chosen. The name's flex: 1 pushes the circle to the right edge and
 * makes a long name wrap instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  parted: { borderTopWidth: 1, borderColor: colors.softGray },
  chosen: { backgroundColor: colors.surface },
  accent: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4, backgroundColor: colors.primary },
  logo: { width: 34, height: 34 },
  faint: { opacity: 0.35 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderRadius: borderRadius.lg,
  },
  offlineFrame: { backgroundColor: colors.softGray },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  chosenName: { color: colors.primary },
  offlineName: { color: colors.gray },
});
