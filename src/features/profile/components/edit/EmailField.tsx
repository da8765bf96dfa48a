import { StyleSheet } from 'react-native';
import { failureText } from '@/core/api/failureText';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { User } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Icon } from '@/core/ui/Icon';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useVerifyEmail } from '../../accountApi';
import { VerifyButton } from './VerifyButton';

/** The user's e-mail. It cannot be changed, only verified. */
export function EmailField({ user: { email, isEmailVerified } }: { user: User }) {
  const t = useTranslate();
  const { isPending, mutateAsync: verifyEmail } = useVerifyEmail();

  async function handleVerifyEmail() {
    try {
      await verifyEmail(email);
      const text =
        'Verification email sent successfully. Please check your inbox and restart the app after verification.';
      showToast('success', 'Success', text, 5000);
    } catch (error) {
      showError(failureText(error, 'Failed to send verification email'));
    }
  }

  return (
    <>
      <CustomTextInput
        label={t('editProfile.email')}
        placeholder={t('editProfile.emailPlaceholder')}
        value={email}
        editable={false}
        rightChild={
          <Icon
            name={isEmailVerified ? 'check-circle' : 'information-outline'}
            size={20}
            color={isEmailVerified ? colors.primary : colors.warning}
          />
        }
      />
      {!isEmailVerified && (
        <>
          <CustomText style={styles.text}>{t('editProfile.verifyEmailDescription')}</CustomText>
          <VerifyButton
            label={t('editProfile.verifyEmailButton')}
            disabled={isPending}
            onPress={handleVerifyEmail}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: -8,
    marginBottom: 12,
    color: colors.textMuted,
    fontSize: fontSizes.xs * 1.1,
    lineHeight: fontSizes.xs * 1.6,
  },
});
