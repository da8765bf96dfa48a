import { useState } from 'react';
import { View } from 'react-native';
import { failureText } from '@/core/api/failureText';
import { colors } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { resetPassword } from './api';
import { useAuthNavigation, useAuthParams } from './authStackRoutes';
import { newPasswordFault } from './components/formFaults';
import { StepScreen } from './components/StepScreen';
import { forgetPassword } from './rememberedSignIn';

/** Last step of a password reset. The code from the step before works only once. */
export function ResetPassword() {
  const navigation = useAuthNavigation();
  const params = useAuthParams('ResetPassword');
  const { run } = useOneRun();
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');

  async function sendPassword() {
    try {
      await resetPassword({ ...params, password });
      forgetPassword().catch(() => {});
      // The user may have left meanwhile.
      if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: 'ResetSuccess' }] });
    } catch (error) {
      showError(failureText(error, 'Failed to update password.'));
    }
  }

  function handleResetPassword() {
    const fault = newPasswordFault(password, confirmPassword);
    if (fault) showError(fault);
    else run(sendPassword);
  }

  return (
    <StepScreen
      heading="Create new password"
      subheading="Your new password must be different from previous used passwords."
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
