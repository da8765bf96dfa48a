import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { disc } from './disc';

export const commonStyles = StyleSheet.create({
  fabButton: {
    ...disc(60, colors.primary),
    position: 'absolute',
    right: 24,
    bottom: 24,
    zIndex: 1,
    borderWidth: 1,
    borderColor: colors.primaryLight,
  },
  currentLocationButton: {
    ...disc(48, colors.white),
    position: 'absolute',
    right: 16,
    bottom: 16,
    borderWidth: 1,
    borderColor: colors.inputBorder,
  },
  /** A bar above a list. It covers the 12 points of space before the first row, so rows never scroll up against it. */
  aboveList: {
    zIndex: 1,
    marginBottom: -12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.background,
  },
  loadingContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Not `flex: 1`: above other content, phones would give it no height.
  errorContainer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  errorText: { marginBottom: 8, color: colors.danger, fontFamily: fonts.medium, fontSize: fontSizes.base },
  retryText: {
    color: colors.primary,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    textDecorationLine: 'underline',
  },
  flex: { flex: 1 },
  flexGrow: { flexGrow: 1 },
  ph16: { paddingHorizontal: 16 },
  dialogTitle: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xl },
  dialogButton: { fontFamily: fonts.medium, fontSize: fontSizes.base },
});
