import { useState } from 'react';
import { View } from 'react-native';
import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { colors } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { login, resetPassword } from './api';
import { useAuthNavigation, useAuthParams } from './authStackRoutes';
import { newPasswordFault } from './components/formFaults';
import { StepScreen } from './components/StepScreen';
import { tellFault } from './components/tellFault';
import { forgetPasswordAfter } from './rememberedSignIn';

/** Last step of a password reset. The code from the step before works only once. */
export function ResetPassword() {
  const navigation = useAuthNavigation();
  const params = useAuthParams('ResetPassword');
  const { isRunning, run } = useOneRun();
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');

  /** When the answer to an earlier try got lost, its code no longer works. */
  async function isSetAlready(): Promise<boolean> {
    if (params.email === undefined) return false;
    const { data } = await login(params.email, password);
    return data !== null;
  }

  async function sendPassword() {
    try {
      await forgetPasswordAfter(resetPassword({ ...params, password }), params.email);
    } catch (error) {
      const isDone = error instanceof Refusal && (await isSetAlready().catch(() => false));
      if (!isDone) return showError(failureText(error, 'Failed to update password.'));
    }
    // The user may have left meanwhile.
    if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: 'ResetSuccess' }] });
  }

  function handleResetPassword() {
    if (!tellFault(newPasswordFault(password, confirmPassword))) run(sendPassword);
  }

  return (
    <StepScreen
      heading="Create new password"
      subheading="Your new password must be different from previous used passwords."
      isSending={isRunning}
    >
      <View>
        <CustomTextInput
          type="password"
          label="Password"
          placeholder="*********"
          value={password}
          onChangeText={setPassword}
          autoCapitalize="none"
          inputColor={colors.card}
        />
        <CustomTextInput
          type="password"
          label="Confirm Password"
          placeholder="*********"
          value={confirmPassword}
          onChangeText={setConfirmPassword}
          onSubmitEditing={handleResetPassword}
          autoCapitalize="none"
          inputColor={colors.card}
        />
      </View>
      <Button label="RESET PASSWORD" onPress={handleResetPassword} />
    </StepScreen>
  );
}
