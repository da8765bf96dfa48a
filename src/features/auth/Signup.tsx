import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Refusal } from '@/core/api/Refusal';
import { spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { Checkbox } from '@/core/ui/Checkbox';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { useOneRun } from '@/core/utils/useOneRun';
import { login, registerUser } from './api';
import { useAuthNavigation } from './authStackRoutes';
import { AccountPage } from './components/AccountPage';
import { CredentialFields } from './components/CredentialFields';
import { signupFault } from './components/formFaults';
import { signIn } from './components/signIn';
import { tellFault } from './components/tellFault';

export function Signup() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const { isRunning, run } = useOneRun();
  const [name, setName] = useState('');
  const [credentials, setCredentials] = useState({ email: '', password: '' });
  const [remember, setRemember] = useState(false);

  const isAnswerLost = useRef(false);

  /** After a lost answer the account may exist, so that the next try is refused. */
  async function register(account: { name: string; email: string; password: string }) {
    try {
      return await registerUser(account);
    } catch (failure) {
      const mayExist = isAnswerLost.current && failure instanceof Refusal;
      const found = mayExist && (await login(account.email, account.password).catch(() => null));
      if (found) return found;
      isAnswerLost.current ||= !(failure instanceof Refusal);
      throw failure;
    }
  }

  function handleSignup() {
    const { email, password } = credentials;
    const account = { email: email.trim(), name: name.trim(), password };
    if (tellFault(signupFault(account))) return;
    Keyboard.dismiss();
    run(() => signIn('emailSignup', () => register(account), navigation, { ...account, remember }));
  }

  const openLogin = () => navigation.popTo('Auth');

  return (
    <AccountPage
      page="signup"
      other={{
        text: t('signup.signInText'),
        link: t('signup.signInLink'),
        onPress: openLogin,
      }}
    >
      <CustomTextInput
        label={t('signup.inputs.name.label')}
        placeholder={t('signup.inputs.name.placeholder')}
        value={name}
        onChangeText={setName}
        autoCapitalize="words"
      />
      <CredentialFields page="signup" value={credentials} onChange={setCredentials} onSubmit={handleSignup} />
      <View style={styles.remember}>
        <Checkbox label={t('signup.rememberMe')} checked={remember} onChange={setRemember} />
      </View>
      <Button label={t('signup.signUpButton')} onPress={handleSignup} />
      <ActivityModal isVisible={isRunning} onLeave={openLogin} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ remember: { flexDirection: 'row', marginBottom: spacing.md } });
