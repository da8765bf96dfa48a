import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { spacing } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAuthNavigation } from '../authStackRoutes';
import { Glow } from './Glow';
import { HeadingLines } from './HeadingLines';

type Props = { heading: string; subheading: string; children: ReactNode };

/** A step of the phone sign-in or of the password reset. */
export function StepScreen({ heading, subheading, children }: Props) {
  const { goBack } = useAuthNavigation();
  return (
    <Container enableKeyboardAvoiding>
      <Glow />
      <Header showBackIcon onBackPress={goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <HeadingLines mainHeading={heading} subHeading={subheading} />
        {children}
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.md, padding: spacing.md, paddingTop: spacing.lg },
});
