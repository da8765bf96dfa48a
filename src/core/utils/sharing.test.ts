import { INVITE_LINK_HOST, SHARE_LINK_HOST } from '@/core/config/settings';
import { shareOut } from '@/core/platform/links';
import { shareMenuItem, shareReferralLinkSimple, shareRestaurant } from './sharing';

jest.mock('@/core/platform/links');

const share = jest.mocked(shareOut);
const linesOf = () => share.mock.lastCall?.[0].message.split('\n');

beforeEach(() => share.mockReset());

test('a menu item is shared with its price and what else is known of it', async () => {
  const item = { menuId: 7, name: 'Laksa', price: 12.5 };
  expect(await shareMenuItem({ ...item, restaurantName: 'Mei', description: 'Spicy.' })).toEqual({
    success: true,
  });
  expect(share).toHaveBeenCalledWith({
    title: 'Laksa — Zavito',
    subject: 'Check out Laksa on Zavito!',
    message: expect.any(String),
  });
  expect(linesOf()).toEqual([
    '🍽️ Check out *Laksa* on Zavito!',
    '🏪 Mei',
    'Spicy.',
    '💰 Starting from RM 12.50',
    '',
    'Order now 👇',
    `https://${SHARE_LINK_HOST}/menu/7`,
    '',
    'Download the Zavito app and enjoy the best food delivery in Malaysia! 🚀',
  ]);

  await shareMenuItem({ ...item, price: '12.5', restaurantName: '', description: '' });
  expect(linesOf()).toHaveLength(7);
  expect(linesOf()).toContain('💰 Starting from RM 12.5');
});

test('a closed share sheet counts as cancelled', async () => {
  share.mockRejectedValue(new Error('User did not share'));
  const cancelled = { success: false, cancelled: true, error: 'User did not share' };
  expect(await shareRestaurant({ restaurantId: 3, name: 'Mei' })).toEqual(cancelled);
  expect(await shareReferralLinkSimple({ id: 42, name: 'Aina' })).toEqual(cancelled);
});

test('friends are invited with the code and the link of the user', async () => {
  const referralLink = `https://${INVITE_LINK_HOST}/42`;
  expect(await shareReferralLinkSimple({ id: 42 })).toEqual({
    success: true,
    referralCode: '42',
    referralLink,
  });
  expect(share.mock.lastCall?.[0].subject).toBe('Your friend invited you to Zavito!');
  expect(linesOf()).toContain(referralLink);

  expect(await shareReferralLinkSimple({})).toMatchObject({ success: false });
  expect(share).toHaveBeenCalledTimes(1);
});
