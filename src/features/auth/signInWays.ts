import { handleApiError } from '@/core/api/handleApiError';
import { platformVariant } from '@/core/config/platformVariant';
import { showToast } from '@/core/utils/showToast';

/** Tells the user why a sign-in ended. It gets the backend's reply, or whatever was thrown. */
export type Tell = (failure: unknown) => void;

const reasonOr =
  (text: string): Tell =>
  (failure) =>
    handleApiError(failure, text);
const only =
  (text: string): Tell =>
  () =>
    showToast('error', 'Error', text);

export type SignInWay = {
  /** A request fails, or Google or Apple does. */
  failed: Tell;
  /** The backend declines. Left out: as `failed`. */
  refused?: Tell;
  /** It agrees without naming the user. Left out: as `refused`. */
  nameless?: Tell;
  /** The user's record and settings do not load. Left out: as `failed`. */
  unloaded?: Tell;
  /** Keeps a token only when the user is named. */
  tokenNeedsId?: boolean;
  /** Leaves a copy of the settings on the device. */
  copiesSettings?: boolean;
  /** Delivers to the user's own address from now on. */
  takesPlace?: boolean;
  findsCountry?: boolean;
  /** When the location screen comes before the main tabs. */
  asksForLocation: 'always' | 'unlessAllowed';
};

const login = { takesPlace: true, findsCountry: true, asksForLocation: 'unlessAllowed' } as const;

const socialSignup = {
  copiesSettings: true,
  findsCountry: true,
  asksForLocation: platformVariant === 'ios' ? 'always' : 'unlessAllowed',
} as const;

/** How the ways into a session differ. */
export const signInWays = {
  emailLogin: {
    ...login,
    failed: reasonOr('Failed to sign in to an account.'),
    refused: reasonOr('Invalid email or password.'),
    nameless: only('Failed to sign in to an account.'),
  },
  googleLogin: { ...login, copiesSettings: true, failed: reasonOr('Failed to continue with Google.') },
  appleLogin: {
    ...login,
    copiesSettings: true,
    failed: reasonOr('Failed to continue with Apple.'),
    refused: only('Failed to continue with Apple.'),
  },
  phoneLogin: {
    ...login,
    copiesSettings: true,
    findsCountry: false,
    tokenNeedsId: true,
    failed: reasonOr('Phone login failed. Please try again.'),
    refused: reasonOr('Invalid OTP. Please try again.'),
    nameless: reasonOr('Failed to sign in with phone number.'),
    unloaded: () => {},
  },
  guest: { ...login, failed: reasonOr('Failed to continue as guest.') },
  emailSignup: {
    asksForLocation: 'always',
    failed: only('Failed to complete registration.'),
    refused: reasonOr('Failed to complete registration.'),
  },
  googleSignup: { ...socialSignup, failed: only('Failed to continue with Google.') },
  appleSignup: { ...socialSignup, failed: only('Failed to continue with Apple.') },
} satisfies Record<string, SignInWay>;

export type SignInName = keyof typeof signInWays;
