import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Refusal } from '@/core/api/Refusal';
import { colors, fontSizes } from '@/core/config/theme';
import type { User } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { FormFooter, type Send } from '@/core/ui/FormFooter';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { forgetPasswordAfter } from '@/features/auth/rememberedSignIn';
import { useChangePassword } from './accountApi';

const SHORTEST_PASSWORD = 8;
const PLACEHOLDER = '••••••••';

/** Changes the password of a signed-in user. `ResetPassword` is for those who have forgotten it. */
export function ChangePassword() {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const user = useAppSelector(({ auth }) => auth.user);
  const { mutateAsync: changePassword } = useChangePassword();
  const [newPassword, setNewPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');

  function handleSubmit(send: Send) {
    if (newPassword.length < SHORTEST_PASSWORD) return showError('Password must be at least 8 characters');
    if (newPassword !== confirmPassword) return showError('Passwords do not match');
    if (user) send(() => save(user));
  }

  async function save({ id, email }: User) {
    try {
      await forgetPasswordAfter(changePassword({ id, password: newPassword }), email);
      showToast('success', 'Success', 'Password updated successfully!');
      whenInFront(navigation.goBack);
    } catch (failure) {
      if (failure instanceof Refusal) showError('Failed to update password');
      else showError(NOT_KNOWN, { visibleFor: 6000 });
    }
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading="Change Password" showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.page}>
        <CustomText style={styles.text}>
          In order to protect your account, make sure your password is longer than
          <CustomText style={styles.strong}> 7 characters</CustomText>
        </CustomText>
        <CustomTextInput
          label="New Password"
          type="password"
          placeholder={PLACEHOLDER}
          autoCapitalize="none"
          value={newPassword}
          onChangeText={setNewPassword}
        />
        <CustomTextInput
          label="Confirm Password"
          type="password"
          placeholder={PLACEHOLDER}
          autoCapitalize="none"
          value={confirmPassword}
          onChangeText={setConfirmPassword}
        />
      </ScreenScroll>
      <FormFooter primaryLabel="UPDATE" onSubmit={handleSubmit} />
    </Container>
  );
}

const NOT_KNOWN = "We don't know yet whether your password has changed. Press again to find out.";

const styles = StyleSheet.create({
  page: { padding: 16 },
  text: {
    marginBottom: 24,
    color: colors.textMuted,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.5,
  },
  strong: { color: colors.textMain, fontSize: fontSizes.base },
});
