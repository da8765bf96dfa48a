import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { spacing } from '@/core/config/theme';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAuthNavigation } from '../authStackRoutes';
import { Glow } from './Glow';
import { HeadingLines } from './HeadingLines';

type Props = {
  heading: string;
  subheading: string;
  /** Holds the page while its field is sent. */
  isSending?: boolean;
  children: ReactNode;
};

/** Layout of the steps of phone sign-in and password reset. */
export function StepScreen({ heading, subheading, isSending = false, children }: Props) {
  const { goBack } = useAuthNavigation();
  return (
    <Container enableKeyboardAvoiding>
      <Glow />
      <Header showBackIcon onBackPress={goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <HeadingLines mainHeading={heading} subHeading={subheading} />
        {children}
      </ScreenScroll>
      <ActivityModal isVisible={isSending} onLeave={goBack} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.md, padding: spacing.md, paddingTop: spacing.lg },
});
