import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { FooterBar } from '@/core/ui/FooterBar';
import { Header } from '@/core/ui/Header';
import { useAppNavigation } from '@/core/utils/routes';

type Props = {
  providerName: string;
  /** Stands still above the choices. */
  head: ReactNode;
  children: ReactNode;
  isPaying: boolean;
  onTopUp: () => void;
};

/** The frame of mobile credit and mobile data. */
export function MobileTopupPage({ providerName, head, children, isPaying, onTopUp }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <Container enableKeyboardAvoiding>
      <Header heading={providerName.toUpperCase()} showBackIcon onBackPress={navigation.goBack} />
      <View style={styles.head}>{head}</View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.choices}
      >
        {children}
      </ScrollView>
      <FooterBar>
        <Button label={t('mobileTopup.buttons.topupNow')} loading={isPaying} onPress={onTopUp} />
      </FooterBar>
    </Container>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, gap: 12 },
  choices: { paddingHorizontal: 16, paddingBottom: 16 },
});
