import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import type { Contact, OtpChannel } from '../api';
import { PhoneOtpOptionsModal } from '../PhoneOtpOptionsModal';
import { sendCodeToEmail, useSendCodeToPhone } from '../sendCode';

const WAIT_SECONDS = 60;

type Props = {
  contact: Contact;
  /** Tells the user why a code could not be sent to a phone. */
  tellsReason?: boolean;
};

/** Lets the user ask for a new code, but only after the last one had time to arrive. */
export function ResendCode({ contact: { phoneNumber, email }, tellsReason = false }: Props) {
  const t = useTranslate();
  const failureText = t('otpVerification.resendErrorMessage');
  const sendCodeToPhone = useSendCodeToPhone(failureText, { tellsReason });
  const { run } = useOneRun();
  const { seconds, restart } = useCountdown(WAIT_SECONDS);
  const [isChoosing, setIsChoosing] = useState(false);

  function handleResendOTP() {
    if (phoneNumber === undefined) run(() => resend(sendCodeToEmail(email, failureText)));
    else setIsChoosing(true);
  }

  function handleSelectChannel(channel: OtpChannel) {
    setIsChoosing(false);
    if (phoneNumber !== undefined) run(() => resend(sendCodeToPhone(phoneNumber, channel)));
  }

  async function resend(sending: Promise<boolean>) {
    if (!(await sending)) return;
    showToast('success', t('otpVerification.resendSuccessTitle'), t('otpVerification.resendSuccessMessage'));
    restart();
  }

  return (
    <View style={styles.row}>
      <CustomText style={styles.text}>{t('otpVerification.resendPrompt')}</CustomText>
      <Press disabled={seconds > 0} hitSlop={20} onPress={handleResendOTP}>
        <CustomText style={[styles.link, seconds > 0 && styles.waiting]}>
          {seconds > 0 ? t('otpVerification.resendTimer', { seconds }) : t('otpVerification.resendLink')}
        </CustomText>
      </Press>
      <PhoneOtpOptionsModal
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSelect={handleSelectChannel}
      />
    </View>
  );
}

/** Reads the clock instead of counting ticks: the phone pauses the app while the user looks up the code. */
function useCountdown(length: number) {
  const [start, setStart] = useState(Date.now);
  const [now, setNow] = useState(start);

  useEffect(() => {
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      // The phone's clock may have been set back.
      setStart((last) => Math.min(last, time));
    }, 1000);
    return () => clearInterval(timer);
  }, []);

  const passed = Math.max(0, Math.floor((now - start) / 1000));
  return { seconds: Math.max(0, length - passed), restart: () => setStart(Date.now()) };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  text: { color: colors.textMuted, fontSize: fontSizes.base },
  link: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  waiting: { color: colors.textMuted, fontFamily: fonts.regular },
});
