import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { spacing } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAuthNavigation } from '../authStackRoutes';
import { Glow } from './Glow';
import { HeadingLines } from './HeadingLines';

type Props = { heading: string; subheading: string; children: ReactNode };

/** Layout of the steps of phone sign-in and password reset. */
export function StepScreen({ heading, subheading, children }: Props) {
  const { goBack } = useAuthNavigation();
  return (
    <Container enableKeyboardAvoiding>
      <Glow />
      <Header showBackIcon onBackPress={goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <HeadingLines mainHeading={heading} subHeading={subheading} />
        {children}
      </ScreenScroll>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.md, padding: spacing.md, paddingTop: spacing.lg },
});
