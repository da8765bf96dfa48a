import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import type { Credentials } from '../rememberedSignIn';

export type EnteredCredentials = Credentials & {
  /** The password is the remembered one: whoever holds the phone must not be able to read it. */
  isRemembered?: boolean;
};

type Props = {
  page: 'auth' | 'signup';
  value: EnteredCredentials;
  /** Takes an updater function, because a password manager fills both fields at once. */
  onChange: (change: (value: EnteredCredentials) => EnteredCredentials) => void;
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
        isHidden={value.isRemembered}
        label={t(`${page}.inputs.password.label`)}
        placeholder={t(`${page}.inputs.password.placeholder`)}
        value={value.password}
        onChangeText={(password) => onChange((before) => ({ ...before, password, isRemembered: false }))}
        onSubmitEditing={onSubmit}
        autoCapitalize="none"
      />
    </>
  );
}
