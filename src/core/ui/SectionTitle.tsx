import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

export function SectionTitle({ title }: { title: string }) {
  return (
    <CustomText role="heading" style={styles.title}>
      {title}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    marginBottom: 10,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes.xl,
  },
});
