import { apiEndpoints, type LoginResult } from '@/core/api/endpoints';
import { post } from '@/core/api/requests';
import { signInWithApple, signInWithGoogle } from '@/core/platform/signIn';
import { print } from '@/core/utils/print';

/** How a code comes to a phone. */
export type OtpChannel = 'whatsapp' | 'sms';

/** Where a code was sent to. */
export type Contact = { phoneNumber: string; email?: undefined } | { email: string; phoneNumber?: undefined };

/** The user chooses one of their accounts first. */
export async function socialLogin(socialPlatform: 'google' | 'apple') {
  const { id, email, name, token } = await (socialPlatform === 'google'
    ? signInWithGoogle()
    : signInWithApple());
  const identity = { email, socialPlatform, name, socialId: id, socialToken: token };
  return noted('social sign in', post<LoginResult>('/customer/socialAuth', identity));
}

export const registerUser = (account: { email: string; name: string; password: string }) =>
  noted('registration', post<LoginResult>('/customer/add', account));

export const phoneLogin = (login: { phoneNumber: string; otp: string }) =>
  noted('phone sign in', post<LoginResult>('/customer/login/phonenumber', login));

/** The number comes without its plus. */
export const checkPhoneAvailibilty = (phoneNumber: string) =>
  noted('checking phone availibility', apiEndpoints.auth.checkPhoneAvailibilty(phoneNumber));

export const sendOTPCode = (code: { phoneNumber: string; otp_type: OtpChannel }) =>
  noted('sending OTP', post('/customer/sendOTPCode', code));

export const sendEmailOTPCode = (code: { email: string }) =>
  noted('sending email OTP', post('/customer/sendEmailOTPCode', code));

/** A code for a phone is checked as one by SMS, whichever way it went. */
export const verifyOTPCode = (
  check: { code: string } & ({ phoneNumber: string; otp_type: 'sms'; userId?: number } | { email: string }),
) => noted('OTP verification', post<{ isVerified?: boolean }>('/customer/verifyOTPCode', check));

export const resetPassword = (reset: Contact & { password: string; otpCode: string }) =>
  noted('reset password', post('/customer/resetPassword', reset));

function noted<Reply>(action: string, request: Promise<Reply>): Promise<Reply> {
  return request.catch((error) => {
    print(`An error occured while ${action}.`, error.message);
    throw error;
  });
}
