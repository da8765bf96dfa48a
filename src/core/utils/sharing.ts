import { INVITE_LINK_HOST, SHARE_LINK_HOST } from '@/core/config/settings';
import { shareOut } from '@/core/platform/links';
import { formatCurrency } from './money';
import { path } from './path';

type Failure = { success: false; cancelled: true; error: string };
type ShareResult = { success: true } | Failure;
type ReferralResult = { success: true; referralCode: string; referralLink: string } | Failure;

type Restaurant = { restaurantId: number; name: string };
type MenuItem = {
  menuId: number;
  name: string;
  price: number | string;
  restaurantName?: string | null;
  description?: string | null;
};
type Referrer = { id?: number; name?: string | null };

export function shareRestaurant({ restaurantId, name }: Restaurant): Promise<ShareResult> {
  return shareLink(name, [
    `🏪 Check out *${name}* on Zavito!`,
    '',
    'Order food now 👇',
    `https://${SHARE_LINK_HOST}${path`/restaurant/${restaurantId}`}`,
    '',
    'Download the Zavito app for the best food delivery in Malaysia! 🚀',
  ]);
}

export function shareMenuItem(item: MenuItem): Promise<ShareResult> {
  const { menuId, name, price, restaurantName, description } = item;
  return shareLink(name, [
    `🍽️ Check out *${name}* on Zavito!`,
    ...(restaurantName ? [`🏪 ${restaurantName}`] : []),
    ...(description ? [description] : []),
    `💰 Starting from RM ${typeof price === 'number' ? formatCurrency(price) : price}`,
    '',
    'Order now 👇',
    `https://${SHARE_LINK_HOST}${path`/menu/${menuId}`}`,
    '',
    'Download the Zavito app and enjoy the best food delivery in Malaysia! 🚀',
  ]);
}

async function shareLink(name: string, lines: string[]): Promise<ShareResult> {
  try {
    await shareOut({
      title: `${name} — Zavito`,
      message: lines.join('\n'),
      subject: `Check out ${name} on Zavito!`,
    });
    return { success: true };
  } catch (error) {
    return failure(error);
  }
}

export async function shareReferralLinkSimple(user: Referrer): Promise<ReferralResult> {
  try {
    const referralCode = generateReferralCode(user.id);
    await shareOut({
      title: 'Join me on Zavito!',
      message: createReferralMessage(user, referralCode),
      subject: `${nameOf(user)} invited you to Zavito!`,
    });
    return { success: true, referralCode, referralLink: createReferralLink(referralCode) };
  } catch (error) {
    return failure(error);
  }
}

function createReferralMessage(user: Referrer, code: string): string {
  return [
    `🍕 Hey! ${nameOf(user)} invited you to try Zavito - Malaysia's best food delivery app!`,
    `🎁 Use referral code: ${code}`,
    '✨ Get FREE points when you sign up!',
    '',
    'Download Zavito now',
    createReferralLink(code),
    '',
    'Enjoy delicious food delivered to your door! 🚀',
  ].join('\n');
}

function createReferralLink(code: string): string {
  return `https://${INVITE_LINK_HOST}${path`/${code}`}`;
}

function generateReferralCode(userId: number | undefined): string {
  if (userId === undefined) throw new Error('Only a user can invite friends');
  return String(userId);
}

function nameOf(user: Referrer): string {
  return user.name || 'Your friend';
}

/** Closing the share sheet ends up here too. */
function failure(error: unknown): Failure {
  return { success: false, cancelled: true, error: error instanceof Error ? error.message : String(error) };
}
