/*
 * Shows a provider as one row: its picture on the left, and beside it the name above a smaller,
 * muted line of text.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

export function ProviderRow({ picture, name, text }: { picture: string; name: string; text: string }) {
  return (
    <View style={styles.row}>
      <Picture source={picture} fit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText style={styles.name}>{name}</CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the 48 wide picture and the gap of 12 leave over, so a
 * long name stays within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
