import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

/** By this id, the shared bottom sheet finds its name for screen readers. */
export const SHEET_TITLE = 'sheetTitle';

/** The title of the shared bottom sheet. */
export function SheetHeader({ title }: { title: string }) {
  return (
    <View style={styles.block}>
      <View style={styles.handle} />
      <CustomText id={SHEET_TITLE} role="heading" style={styles.title}>
        {title}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, alignItems: 'center', borderBottomWidth: 1, borderColor: colors.mutedBorder },
  handle: { width: 30, height: 4, marginBottom: 16, backgroundColor: colors.placeholder, borderRadius: 2 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl, textAlign: 'center' },
});
