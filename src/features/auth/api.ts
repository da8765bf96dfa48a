import { requestToken } from '@/core/api/client';
import { printingFailure } from '@/core/api/printingFailure';
import { get, post, type RequestOptions } from '@/core/api/requests';
import { signInWithApple, signInWithGoogle } from '@/core/platform/signIn';
import type { UserSettings } from '@/core/store/records';
import { path } from '@/core/utils/path';

export type LoginResult = { id: number; 'auth-token': string };

/** How a one-time code is sent to a phone. */
export type OtpChannel = 'whatsapp' | 'sms';

/** Where a code was sent to. */
export type Contact = { phoneNumber: string; email?: undefined } | { email: string; phoneNumber?: undefined };

export const login = (email: string, password: string) =>
  post<LoginResult>('/customer/login', { email, password });

/** A new token for a guest. */
export async function refreshToken(id: number, email: string): Promise<string> {
  const { status, token } = await requestToken(id, email, { anyStatus: true });
  if (status !== 'OK' || !token) throw new Error('Failed to get token');
  return token;
}

export const userSettings = (userId: number, options?: RequestOptions) =>
  post<UserSettings>('/settings/userSettings', { userId }, options);

/**
 * E-mail and name by the id of their account, until the app closes. Apple tells them only at the first sign-in, and
 * that one may not reach the backend.
 */
const people = new Map<string, { email: string | null; name: string | null }>();

/** Shows the account chooser of Google or Apple first. */
export async function socialLogin(socialPlatform: 'google' | 'apple') {
  const { id, token, ...person } = await (socialPlatform === 'google'
    ? signInWithGoogle()
    : signInWithApple());
  if (person.email || !people.has(id)) people.set(id, person);
  const identity = { ...people.get(id), socialPlatform, socialId: id, socialToken: token };
  return printingFailure('social sign in', post<LoginResult>('/customer/socialAuth', identity));
}

export const registerUser = (account: { email: string; name: string; password: string }) =>
  printingFailure('registration', post<LoginResult>('/customer/add', account));

export const phoneLogin = (login: { phoneNumber: string; otp: string }) =>
  printingFailure('phone sign in', post<LoginResult>('/customer/login/phonenumber', login));

/** `phoneNumber` must not start with "+". */
export const checkPhoneAvailibilty = (phoneNumber: string) =>
  printingFailure(
    'checking phone availibility',
    get<{ userExist: boolean }>(path`/customer/checkavailablilitybyphone/${phoneNumber}`),
  );

export const sendOTPCode = (code: { phoneNumber: string; otp_type: OtpChannel }) =>
  printingFailure('sending OTP', post('/customer/sendOTPCode', code));

export const sendEmailOTPCode = (code: { email: string }) =>
  printingFailure('sending email OTP', post('/customer/sendEmailOTPCode', code));

/** Codes for phones always count as "sms" here, also when sent by WhatsApp. */
export const verifyOTPCode = (
  check: { code: string } & ({ phoneNumber: string; otp_type: 'sms'; userId?: number } | { email: string }),
) => printingFailure('OTP verification', post<{ isVerified?: boolean }>('/customer/verifyOTPCode', check));

export const resetPassword = (reset: Contact & { password: string; otpCode: string }) =>
  printingFailure('reset password', post('/customer/resetPassword', reset));
