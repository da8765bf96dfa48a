import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { Checkbox } from '@/core/ui/Checkbox';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { useOneRun } from '@/core/utils/useOneRun';
import { login } from './api';
import { useAuthNavigation } from './authStackRoutes';
import { AccountPage } from './components/AccountPage';
import { CredentialFields, type EnteredCredentials } from './components/CredentialFields';
import { loginFault } from './components/formFaults';
import { signIn, signInAsGuest } from './components/signIn';
import { tellFault } from './components/tellFault';
import { isSameEmail, readRememberedSignIn } from './rememberedSignIn';

/** The login screen by e-mail and password, and the first of the sign-in stack. */
export function Auth() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const { isRunning, run } = useOneRun();
  const [credentials, setCredentials] = useState<EnteredCredentials>({ email: '', password: '' });
  const [rememberedEmail, setRememberedEmail] = useState<string | null>(null);
  const [choice, setChoice] = useState<boolean | null>(null);
  // Whoever else signs in would take the place of the remembered one.
  const remember = choice ?? (rememberedEmail !== null && isSameEmail(credentials.email, rememberedEmail));

  useEffect(() => {
    async function loadRememberedCredentials() {
      const remembered = await readRememberedSignIn();
      if (!remembered) return;
      const filledIn = { ...remembered, isRemembered: remembered.password !== '' };
      // Somebody may be typing already.
      setCredentials((entered) => (entered.email || entered.password ? entered : filledIn));
      setRememberedEmail(remembered.email);
    }
    loadRememberedCredentials().catch(() => {});
  }, []);

  function handleLogin() {
    const entered = { ...credentials, email: credentials.email.trim() };
    if (tellFault(loginFault(entered))) return;
    Keyboard.dismiss();
    const request = () => login(entered.email, entered.password);
    run(() => signIn('emailLogin', request, navigation, { ...entered, remember }));
  }

  const handleGuestLogin = () => run(() => signInAsGuest(navigation));

  return (
    <AccountPage
      page="auth"
      corner={
        <Press hitSlop={8} onPress={handleGuestLogin} style={styles.skip}>
          <CustomText style={styles.link}>{t('auth.skip')}</CustomText>
        </Press>
      }
      other={{
        text: t('auth.signUpText'),
        link: t('auth.signUpLink'),
        onPress: () => navigation.navigate('Signup'),
      }}
    >
      <CredentialFields page="auth" value={credentials} onChange={setCredentials} onSubmit={handleLogin} />
      <View style={styles.row}>
        <Checkbox label={t('auth.rememberMe')} checked={remember} onChange={setChoice} />
        <Press role="link" hitSlop={12} onPress={() => navigation.navigate('ForgotPassword')}>
          <CustomText style={styles.link}>{t('auth.forgotPassword')}</CustomText>
        </Press>
      </View>
      <Button label={t('auth.signInButton')} loading={isRunning} onPress={handleLogin} />
      <Press onPress={handleGuestLogin} style={styles.guest}>
        <CustomText style={styles.guestText}>{t('auth.continueAsGuest')}</CustomText>
      </Press>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  skip: {
    paddingVertical: 6,
    paddingHorizontal: spacing.sm,
    backgroundColor: colors.white,
    borderRadius: borderRadius.full,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.md,
  },
  link: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  guest: { alignSelf: 'center', paddingVertical: 14 },
  guestText: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
