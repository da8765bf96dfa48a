import { useState } from 'react';
import { handleApiError } from '@/core/api/handleApiError';
import { Refusal } from '@/core/api/Refusal';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CountryButton } from '@/core/ui/CountryButton';
import { CountrySelectionModal } from '@/core/ui/CountrySelectionModal';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { digitKeyboard } from '@/core/ui/digitKeyboard';
import { countries } from '@/core/utils/countries';
import { isComplete, isMistake, readNumber } from '@/core/utils/phoneNumber';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { checkPhoneAvailibilty, type OtpChannel } from './api';
import { useAuthNavigation } from './authStackRoutes';
import { StepScreen } from './components/StepScreen';
import { PhoneOtpOptionsModal } from './PhoneOtpOptionsModal';
import { useSendCodeToPhone } from './sendCode';

/** First step of the sign-in by phone. The number must belong to an account. */
export function PhoneAuth() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const sendCode = useSendCodeToPhone('Failed to send OTP. Please try again.', { tellsReason: true });
  const { isRunning, run } = useOneRun();
  const [{ country, digits }, setNumber] = useState({ country: countries[0], digits: '' });
  const [open, setOpen] = useState<'countries' | 'channels' | null>(null);
  const { dialCode } = country;
  const phoneNumber = dialCode + digits;

  async function checkNumber() {
    const unknown = t('phoneAuth.registerInstead', 'This number is not linked with any verified account.');
    try {
      const { message, data } = await checkPhoneAvailibilty(phoneNumber.slice(1));
      if (!data?.userExist) return showError(message || unknown);
      setOpen('channels');
    } catch (error) {
      const failed = 'Unable to verify phone number. Please try again later.';
      handleApiError(error, error instanceof Refusal ? unknown : failed);
    }
  }

  function handleSelectChannel(channel: OtpChannel) {
    setOpen(null);
    run(async () => {
      const isSent = await sendCode(phoneNumber, channel);
      if (isSent && navigation.isFocused()) navigation.push('PhoneLoginOTPVerification', { phoneNumber });
    });
  }

  return (
    <StepScreen heading={t('phoneAuth.title')} subheading={t('phoneAuth.subtitle')} isSending={isRunning}>
      <CustomTextInput
        autoFocus
        aria-label={t('phoneAuth.phonePlaceholder')}
        placeholder={t('phoneAuth.phonePlaceholder')}
        value={digits}
        onChangeText={(text) => setNumber(readNumber(text, country, digits))}
        error={isMistake(digits, dialCode) && t('phoneAuth.phoneError')}
        keyboardType={digitKeyboard}
        leftIcon={<CountryButton country={country} onPress={() => setOpen('countries')} />}
      />
      <Button
        label={t('phoneAuth.continue')}
        disabled={!isComplete(digits, dialCode)}
        onPress={() => run(checkNumber)}
      />
      <CountrySelectionModal
        visible={open === 'countries'}
        onClose={() => setOpen(null)}
        onCountrySelected={(selected) => setNumber({ country: selected, digits: '' })}
        selectedCountry={country}
      />
      <PhoneOtpOptionsModal
        isVisible={open === 'channels'}
        onClose={() => setOpen(null)}
        onSelect={handleSelectChannel}
      />
    </StepScreen>
  );
}
