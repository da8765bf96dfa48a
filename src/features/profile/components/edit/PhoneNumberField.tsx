import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { User } from '@/core/store/records';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CountryButton } from '@/core/ui/CountryButton';
import { CountryPickerSheet } from '@/core/ui/CountryPickerSheet';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { isMistake, type PhoneNumber, readNumber, storedNumber } from '@/core/utils/phoneNumber';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import type { OtpChannel } from '@/features/auth/api';
import { PhoneOtpOptionsModal } from '@/features/auth/PhoneOtpOptionsModal';
import { useSendCodeToPhone } from '@/features/auth/sendCode';
import { VerifyButton } from './VerifyButton';

/** The phone number as typed, for the field and its page. */
export function usePhoneNumber(user: User) {
  const stored = storedNumber(user.phoneNumber);
  const [typed, setNumber] = useState<PhoneNumber | null>(null);
  const { country, digits } = typed ?? stored;
  const [isChoosingChannel, setIsChoosingChannel] = useState(false);
  const isStored = digits === stored.digits && country === stored.country;
  // Then the field follows changes of other phones again.
  if (typed && isStored) setNumber(null);
  const isNew = digits !== '' && !isStored;
  const isWrong = isMistake(digits, country.dialCode);
  return { country, digits, setNumber, isNew, isWrong, isChoosingChannel, setIsChoosingChannel };
}

type Props = { user: User; phone: ReturnType<typeof usePhoneNumber> };

/** The user's phone number. A new one is saved only after it was verified by a code. */
export function PhoneNumberField({ user, phone }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const sendCode = useSendCodeToPhone('Failed to send OTP via SMS.', {
    tellsReason: false,
    refused: 'Failed to send OTP.',
  });
  const { isRunning, run } = useOneRun();
  const { country, digits, setNumber, isNew, isWrong, isChoosingChannel, setIsChoosingChannel } = phone;
  const canVerify = isNew || (digits !== '' && !user.isPhoneVerified);

  function chooseCountry() {
    BottomSheetUtils.show({
      header: <SheetHeader title={t('editProfile.countryRegion')} />,
      content: <CountryPickerSheet onCountrySelected={(chosen) => setNumber(readNumber(digits, chosen))} />,
      snapPoints: ['50%', '75%'],
    });
  }

  function handleSelectChannel(channel: OtpChannel) {
    setIsChoosingChannel(false);
    run(async () => {
      const phoneNumber = country.dialCode + digits;
      const isSent = await sendCode(phoneNumber, channel);
      if (isSent && navigation.isFocused()) {
        navigation.navigate('OTPVerification', { phoneNumber, isPhoneVerification: true });
      }
    });
  }

  return (
    <>
      <CustomTextInput
        label={t('editProfile.phoneLabel')}
        placeholder={t('editProfile.phonePlaceholder')}
        keyboardType="phone-pad"
        value={digits}
        onChangeText={(text) => setNumber(readNumber(text, country, digits))}
        error={canVerify && isWrong && t('express.senderDetails.phoneError')}
        leftIcon={<CountryButton country={country} onPress={chooseCountry} />}
      />
      {canVerify && (
        <VerifyButton
          label={t('editProfile.verifyPhoneNumber')}
          disabled={isWrong}
          onPress={() => setIsChoosingChannel(true)}
        />
      )}
      <PhoneOtpOptionsModal
        isVisible={isChoosingChannel}
        onClose={() => setIsChoosingChannel(false)}
        onSelect={handleSelectChannel}
      />
      <ActivityModal isVisible={isRunning} onLeave={navigation.goBack} />
    </>
  );
}
