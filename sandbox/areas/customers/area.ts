import type { User } from '@/core/store/records';
import {
  type Account,
  addAccount,
  changeUser,
  findAccount,
  getAccount,
  removeAccount,
  userRecord,
} from '../../core/accounts';
import { call, done, reply, tokenOf } from '../../core/calls';
import { addressAt } from '../../core/places';
import { dropConnection } from '../../core/realtime';
import { removeEverythingOf } from '../../core/records';
import { HttpError, refuse } from '../../core/refusals';
import {
  currentToken,
  forgetTokens,
  isGuest,
  isSameUser,
  issueGuestToken,
  issueToken,
  ownerOfToken,
} from '../../core/sessions';
import { checkCode, plainContact, sendCode, takeCode } from './codes';
import './controlDoor';
import { isIdentityOf } from './identities';

const WRONG_CODE = 'This code is wrong or has expired.';

type Contact = { email?: string; phoneNumber?: string };

call<{ email: string; password: string }>('POST /customer/login', 'anyone', ({ body }) => {
  const account = accountWithEmail(body.email);
  if (!account?.password || account.password !== body.password) refuse('Wrong e-mail or password.');
  return loginOf(account);
});

call<{ email: string; name: string; password: string }>('POST /customer/add', 'anyone', ({ body }) => {
  const { email, name, password } = body;
  if (!email || !password) refuse('Please enter your e-mail and a password.');
  checkEmailIsFree(email);
  return loginOf(addAccount({ user: { email, name }, password }));
});

type SocialSignIn = {
  email?: string | null;
  name?: string | null;
  socialPlatform: string;
  socialId: string;
  socialToken: string;
};

call<SocialSignIn>('POST /customer/socialAuth', 'anyone', ({ body }) => {
  const { email, name, socialPlatform, socialId, socialToken } = body;
  if (!isIdentityOf(socialToken, socialPlatform, socialId)) refuse('We could not confirm who you are.');
  const known = findAccount((account) => account.socialId === socialId);
  if (known) return loginOf(known);
  if (email) checkEmailIsFree(email);
  return loginOf(addAccount({ user: { email: email ?? '', name: name ?? '' }, socialId }));
});

call('GET /customer/checkavailablilitybyphone/:digits', 'anyone', ({ params }) => ({
  userExist: Boolean(accountWithPhone(params.digits)),
}));

call<{ phoneNumber: string; otp: string }>('POST /customer/login/phonenumber', 'anyone', ({ body }) => {
  const account = accountWithPhone(body.phoneNumber);
  if (!account || !takeCode(body.phoneNumber, body.otp)) refuse(WRONG_CODE);
  return loginOf(account);
});

call<{ phoneNumber: string }>('POST /customer/sendOTPCode', 'anyone', ({ body }) => {
  sendCode(body.phoneNumber);
  return done('We have sent you a code.');
});

call<{ email: string }>('POST /customer/sendEmailOTPCode', 'anyone', ({ body }) => {
  sendCode(body.email);
  return done('We have sent you a code.');
});

type Verification = Contact & { code: string; userId?: number };

call<Verification>('POST /customer/verifyOTPCode', 'anyone', ({ body, user }) => {
  const { phoneNumber = '', email, code, userId } = body;
  if (!userId) {
    if (!checkCode(email ?? phoneNumber, code)) refuse(WRONG_CODE);
    return { isVerified: true };
  }
  const owner = accountWithPhone(phoneNumber);
  if (!user || isGuest(user.id)) refuse('Please sign in first.');
  if (owner && owner.user !== user) refuse('This number belongs to another account.');
  if (!takeCode(phoneNumber, code)) refuse(WRONG_CODE);
  changeUser(user.id, { phoneNumber, isPhoneVerified: 1 });
  return { isVerified: true };
});

call<Contact & { password: string; otpCode: string }>(
  'POST /customer/resetPassword',
  'anyone',
  ({ body }) => {
    const { phoneNumber, email, password, otpCode } = body;
    const account = phoneNumber ? accountWithPhone(phoneNumber) : accountWithEmail(email ?? '');
    if (!account || !password) refuse('There is no account to set this password for.');
    if (!takeCode(phoneNumber ?? email ?? '', otpCode, { mayBeChecked: true })) {
      refuse(WRONG_CODE);
    }
    account.password = password;
    return done('Your password has been changed.');
  },
);

call('GET /customer/:userId', 'customer', ({ user }) => ({
  ...userRecord(user.id),
  'auth-token': currentToken(user.id),
}));

type Update = Partial<User> & { appVersion?: string; deviceToken?: string; password?: string };

call<Update>('POST /customer/update', 'guest', ({ body, user }) => {
  if (!isSameUser(body.id, user.id)) refuse('This belongs to another account.');
  if (isGuest(user.id)) return;
  const { lat, lng, name, gender, dateOfBirth, profileUrl, password } = body;
  if (typeof lat === 'number' && typeof lng === 'number')
    changeUser(user.id, { lat, lng, address: addressAt({ lat, lng }) });
  if (name !== undefined) changeUser(user.id, { name, gender, dateOfBirth });
  if (profileUrl) changeUser(user.id, { profileUrl });
  if (password) getAccount(user.id).password = password;
});

call<{ email: string }>('POST /customer/sendVerify/email', 'customer', () =>
  done('We have sent you an e-mail. Open the link in it to confirm your address.'),
);

call('DELETE /customer/delete', 'customer', ({ user }) => {
  forgetTokens(user.id);
  dropConnection(user.id);
  removeEverythingOf(user.id);
  removeAccount(user.id);
  return done('Your account has been deleted.');
});

call('POST /customer/language/add', 'guest', () => done('Thank you for your suggestion.'));

call<{ id: number; email: string }>('POST /settings/token/refreshToken', 'anyone', ({ body, request }) => {
  if (Number(body.id) === -1) return reply({ status: 'OK', token: issueGuestToken(body.email) });
  const owner = ownerOfToken(tokenOf(request));
  if (owner === undefined || !isSameUser(body.id, owner)) throw new HttpError(401, 'Please sign in again.');
  return reply({ status: 'OK', token: issueToken(owner) });
});

function loginOf({ user }: Account) {
  return { id: user.id, 'auth-token': issueToken(user.id) };
}

function accountWithEmail(email: string): Account | undefined {
  return findAccount(({ user }) => user.email !== '' && plainContact(user.email) === plainContact(email));
}

/** Only verified numbers count, as anyone can enter any number. */
function accountWithPhone(phoneNumber: string): Account | undefined {
  return findAccount(
    ({ user }) =>
      Boolean(user.isPhoneVerified) && plainContact(user.phoneNumber ?? '') === plainContact(phoneNumber),
  );
}

function checkEmailIsFree(email: string): void {
  if (accountWithEmail(email)) refuse('This e-mail address already has an account.');
}
