import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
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
  const { bottom } = useSafeAreaInsets();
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
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, 16) }]}>
        <Button label={t('mobileTopup.buttons.topupNow')} loading={isPaying} onPress={onTopUp} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, gap: 12 },
  choices: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: {
    paddingTop: 16,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
});
