import { useState } from 'react';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Button } from '@/core/ui/Button';
import { CountryButton } from '@/core/ui/CountryButton';
import { CountryPickerSheet } from '@/core/ui/CountryPickerSheet';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { countries } from '@/core/utils/countries';
import { isComplete, readNumber } from '@/core/utils/phoneNumber';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import type { OtpChannel } from './api';
import { useAuthNavigation } from './authStackRoutes';
import { StepScreen } from './components/StepScreen';
import { PhoneOtpOptionsModal } from './PhoneOtpOptionsModal';
import { useSendCodeToPhone } from './sendCode';

/** Second step of a password reset by phone: sends the code. */
export function ResetViaSMS() {
  const t = useTranslate();
  const navigation = useAuthNavigation();
  const sendCode = useSendCodeToPhone(t('forgotPasswordSMS.errors.failedToSend'), { tellsReason: false });
  const { isRunning, run } = useOneRun();
  const [{ country, digits }, setNumber] = useState({ country: countries[0], digits: '' });
  const [isChoosing, setIsChoosing] = useState(false);

  function chooseCountry() {
    BottomSheetUtils.show({
      header: <SheetHeader title={t('forgotPasswordSMS.bottomSheet.title')} />,
      content: <CountryPickerSheet onCountrySelected={(chosen) => setNumber(readNumber(digits, chosen))} />,
      snapPoints: ['50%', '75%'],
    });
  }

  function handleSendOTP() {
    if (!digits) return showError(t('forgotPasswordSMS.errors.noPhone'));
    if (!isComplete(digits, country.dialCode)) return showError(t('express.senderDetails.phoneError'));
    setIsChoosing(true);
  }

  function handleSelectChannel(channel: OtpChannel) {
    setIsChoosing(false);
    const phoneNumber = country.dialCode + digits;
    run(async () => {
      if (!(await sendCode(phoneNumber, channel))) return;
      setNumber({ country, digits: '' });
      if (navigation.isFocused()) navigation.push('OTPVerification', { phoneNumber });
    });
  }

  return (
    <StepScreen
      heading={t('forgotPasswordSMS.heading')}
      subheading={t('forgotPasswordSMS.subheading')}
      isSending={isRunning}
    >
      <CustomTextInput
        label={t('forgotPasswordSMS.phoneInput.label')}
        placeholder={t('forgotPasswordSMS.phoneInput.placeholder')}
        value={digits}
        onChangeText={(text) => setNumber(readNumber(text, country, digits))}
        onSubmitEditing={handleSendOTP}
        keyboardType="phone-pad"
        autoCapitalize="none"
        inputColor={colors.card}
        leftIcon={<CountryButton country={country} onPress={chooseCountry} />}
      />
      <Button label={t('forgotPasswordSMS.sendOTPButton')} onPress={handleSendOTP} />
      <PhoneOtpOptionsModal
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSelect={handleSelectChannel}
      />
    </StepScreen>
  );
}
