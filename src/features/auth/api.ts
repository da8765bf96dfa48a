import { api } from '@/core/api/client';
import { apiEndpoints } from '@/core/api/endpoints';
import type { ApiResponse } from '@/core/api/types';
import { signInWithApple, signInWithGoogle } from '@/core/platform/signIn';
import { print } from '@/core/utils/print';

export type LoginResult = { id: number; 'auth-token': string };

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
  return post<LoginResult>('social sign in', '/customer/socialAuth', identity);
}

export const registerUser = (account: { email: string; name: string; password: string }) =>
  post<LoginResult>('registration', '/customer/add', account);

export const phoneLogin = (login: { phoneNumber: string; otp: string }) =>
  post<LoginResult>('phone sign in', '/customer/login/phonenumber', login);

/** The number comes without its plus. */
export const checkPhoneAvailibilty = (phoneNumber: string) =>
  noted('checking phone availibility', apiEndpoints.auth.checkPhoneAvailibilty(phoneNumber));

export const sendOTPCode = (code: { phoneNumber: string; otp_type: OtpChannel }) =>
  post('sending OTP', '/customer/sendOTPCode', code);

export const sendEmailOTPCode = (code: { email: string }) =>
  post('sending email OTP', '/customer/sendEmailOTPCode', code);

/** A code for a phone is checked as one by SMS, whichever way it went. */
export const verifyOTPCode = (
  check: { code: string } & ({ phoneNumber: string; otp_type: 'sms'; userId?: number } | { email: string }),
) => post<{ isVerified?: boolean }>('OTP verification', '/customer/verifyOTPCode', check);

export const resetPassword = (reset: Contact & { password: string; otpCode: string }) =>
  post('reset password', '/customer/resetPassword', reset);

async function post<Data>(action: string, url: string, body: object): Promise<ApiResponse<Data | null>> {
  return (await noted(action, api.post<ApiResponse<Data | null>>(url, body))).data;
}

function noted<Reply>(action: string, request: Promise<Reply>): Promise<Reply> {
  return request.catch((error) => {
    print(`An error occured while ${action}.`, error.message);
    throw error;
  });
}
