import { useState } from 'react';
import { StyleSheet } from 'react-native';
import emailPicture from '@/assets/visuals/email.png';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Picture } from '@/core/ui/Picture';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { useAuthNavigation } from './authStackRoutes';
import { StepScreen } from './components/StepScreen';
import { sendCodeToEmail } from './sendCode';

/** Second step of a password reset by e-mail: sends the code. */
export function ResetViaEmail() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const { isRunning, run } = useOneRun();
  const [email, setEmail] = useState('');

  async function sendCode() {
    if (!(await sendCodeToEmail(email, t('resetViaEmail.error.failed')))) return;
    setEmail('');
    if (navigation.isFocused()) navigation.push('OTPVerification', { email });
  }

  function handleSendOTP() {
    if (email) run(sendCode);
    else showError(t('resetViaEmail.error.emailRequired'), { title: t('resetViaEmail.error.title') });
  }

  return (
    <StepScreen
      heading={t('resetViaEmail.heading')}
      subheading={t('resetViaEmail.subheading')}
      isSending={isRunning}
    >
      <CustomTextInput
        label={t('resetViaEmail.label')}
        placeholder={t('resetViaEmail.placeholder')}
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={handleSendOTP}
        keyboardType="email-address"
        autoCapitalize="none"
        inputColor={colors.card}
        leftIcon={<Picture source={emailPicture} fit="contain" style={styles.icon} />}
      />
      <Button label={t('resetViaEmail.button')} onPress={handleSendOTP} />
    </StepScreen>
  );
}

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
