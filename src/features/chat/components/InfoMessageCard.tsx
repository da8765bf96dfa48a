import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

/** A notice of the app itself in a chat. */
export function InfoMessageCard({ message }: { message: string }) {
  return (
    <View style={styles.card}>
      <Icon name="information-outline" size={20} color={colors.primary} />
      <CustomText style={styles.text}>{message}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 12,
    flexDirection: 'row',
    gap: 10,
    backgroundColor: `${colors.primary}14`,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.xl,
  },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm, lineHeight: fontSizes.sm * 1.45 },
});
