import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts, SCREEN_WIDTH, spacing } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

type Props = { picture: number; title: string; text: string; button: { label: string; onPress: () => void } };

/** The last page of a password reset: a success message and one button. */
export function Notice({ picture, title, text, button }: Props) {
  return (
    <Container>
      <View style={styles.page}>
        <Picture source={picture} fit="contain" style={styles.picture} />
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
        <Button {...button} buttonStyle={styles.button} />
      </View>
    </Container>
  );
}

const size = Math.min(SCREEN_WIDTH - 100, 300);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm, padding: spacing.md },
  picture: { width: size, height: size },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'], textAlign: 'center' },
  text: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 22, textAlign: 'center' },
  button: { width: '70%', marginTop: spacing.sm },
});
