import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import type { Credentials } from './rememberedSignIn';

type Props = {
  page: 'auth' | 'signup';
  value: Credentials;
  /** Takes an updater function, because a password manager fills both fields at once. */
  onChange: (change: (value: Credentials) => Credentials) => void;
  onSubmit: () => void;
};

/** The e-mail and password fields of login and sign-up. */
export function CredentialFields({ page, value, onChange, onSubmit }: Props) {
  const t = useTranslate();
  return (
    <>
      <CustomTextInput
        label={t(`${page}.inputs.email.label`)}
        placeholder={t(`${page}.inputs.email.placeholder`)}
        value={value.email}
        onChangeText={(email) => onChange((before) => ({ ...before, email }))}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <CustomTextInput
        type="password"
        label={t(`${page}.inputs.password.label`)}
        placeholder={t(`${page}.inputs.password.placeholder`)}
        value={value.password}
        onChangeText={(password) => onChange((before) => ({ ...before, password }))}
        onSubmitEditing={onSubmit}
        autoCapitalize="none"
      />
    </>
  );
}
