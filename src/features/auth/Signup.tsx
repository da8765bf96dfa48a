import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { registerUser } from './api';
import { useAuthNavigation } from './authStackRoutes';
import { AccountPage } from './components/AccountPage';
import { RememberMe } from './components/RememberMe';
import { signupFault } from './formFaults';
import { signIn } from './signIn';

export function Signup() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const { isRunning, run } = useOneRun();
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [remember, setRemember] = useState(false);

  function handleSignup() {
    const account = { email: email.trim(), name: name.trim(), password };
    const fault = signupFault(account);
    if (fault) return showToast('error', 'Error', fault);
    Keyboard.dismiss();
    run(() => signIn('emailSignup', () => registerUser(account), navigation, { ...account, remember }));
  }

  return (
    <AccountPage
      page="signup"
      other={{
        text: t('signup.signInText'),
        link: t('signup.signInLink'),
        onPress: () => navigation.popTo('Auth'),
      }}
    >
      <CustomTextInput
        label={t('signup.inputs.name.label')}
        placeholder={t('signup.inputs.name.placeholder')}
        value={name}
        onChangeText={setName}
        autoCapitalize="words"
      />
      <CustomTextInput
        label={t('signup.inputs.email.label')}
        placeholder={t('signup.inputs.email.placeholder')}
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <CustomTextInput
        type="password"
        label={t('signup.inputs.password.label')}
        placeholder={t('signup.inputs.password.placeholder')}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={handleSignup}
        autoCapitalize="none"
      />
      <View style={styles.remember}>
        <RememberMe label={t('signup.rememberMe')} checked={remember} onChange={setRemember} />
      </View>
      <Button label={t('signup.signUpButton')} loading={isRunning} onPress={handleSignup} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ remember: { flexDirection: 'row', marginBottom: spacing.md } });
