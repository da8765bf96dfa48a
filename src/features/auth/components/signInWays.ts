import { handleApiError } from '@/core/api/handleApiError';
import { Refusal } from '@/core/api/Refusal';
import { platformVariant } from '@/core/config/platformVariant';

/** Shows the failure's own message, or this text when it has none. */
const reasonOr = (text: string) => ({ text, showsReason: true });
const only = (text: string) => ({ text, showsReason: false });

type Message = ReturnType<typeof only>;

/** What the user reads when a sign-in fails: first for a refusal, then for any other failure. */
const messages = {
  emailLogin: [reasonOr('Invalid email or password.'), reasonOr('Failed to sign in to an account.')],
  googleLogin: [reasonOr('Failed to continue with Google.'), reasonOr('Failed to continue with Google.')],
  appleLogin: [only('Failed to continue with Apple.'), reasonOr('Failed to continue with Apple.')],
  phoneLogin: [reasonOr('Invalid OTP. Please try again.'), reasonOr('Phone login failed. Please try again.')],
  guest: [reasonOr('Failed to continue as guest.'), reasonOr('Failed to continue as guest.')],
  emailSignup: [reasonOr('Failed to complete registration.'), only('Failed to complete registration.')],
  googleSignup: [only('Failed to continue with Google.'), only('Failed to continue with Google.')],
  appleSignup: [only('Failed to continue with Apple.'), only('Failed to continue with Apple.')],
} satisfies Record<string, [refused: Message, failed: Message]>;

export type SignInName = keyof typeof messages;

export function tellWhy(name: SignInName, failure: unknown): void {
  const [refused, failed] = messages[name];
  const { text, showsReason } = failure instanceof Refusal ? refused : failed;
  handleApiError(showsReason ? failure : null, text);
}

type SignInSteps = {
  /** Keeps the delivery place that was chosen before, because the account may be new. */
  isNewAccount?: boolean;
  /** Stores a copy of the settings on the device. */
  copiesSettings?: boolean;
  /** Shows the location screen even when the permission is there already. */
  alwaysAsksForLocation?: boolean;
};

const socialSignup = {
  isNewAccount: true,
  copiesSettings: true,
  alwaysAsksForLocation: platformVariant === 'ios',
};

/** What each sign-in does after the user was accepted. */
export const signInSteps: Record<SignInName, SignInSteps> = {
  emailLogin: {},
  googleLogin: { copiesSettings: true },
  appleLogin: { copiesSettings: true },
  phoneLogin: { copiesSettings: true },
  guest: {},
  emailSignup: { isNewAccount: true, alwaysAsksForLocation: true },
  googleSignup: socialSignup,
  appleSignup: socialSignup,
};
