import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts, SCREEN_WIDTH, spacing } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { ScreenScroll } from '@/core/ui/ScreenScroll';

type Props = { picture: number; title: string; text: string; children?: ReactNode };

/** A page that blocks the app. */
export function Gate({ picture, title, text, children }: Props) {
  return (
    <Container style={styles.screen}>
      <ScreenScroll style={styles.screen} contentContainerStyle={styles.page}>
        <Picture source={picture} fit="contain" style={styles.picture} />
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
        {children}
      </ScreenScroll>
    </Container>
  );
}

const WIDTH = Math.min(SCREEN_WIDTH - 2 * spacing.md, 300);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.md },
  picture: { width: WIDTH, height: WIDTH / 1.2 },
  title: {
    marginTop: spacing.md,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes['2xl'],
  },
  text: {
    marginTop: spacing.xs,
    textAlign: 'center',
    color: colors.textMuted,
    fontSize: fontSizes.base,
    lineHeight: 22,
  },
});
