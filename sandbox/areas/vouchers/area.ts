import type { Voucher as VoucherRecord } from '@/core/store/records';
import { formatCurrency } from '@/core/utils/money';
import type { VoucherDetailsData } from '@/features/restaurant/types';
import { call, paged } from '../../core/calls';
import { restaurants } from '../restaurants/restaurants';
import { currentVouchers, type Voucher, vouchers } from './vouchers';

/** The restaurant's own vouchers come first. */
call<{ restaurantId: number | null }>(
  'POST /discount/getAllVouchers/:limit/:page',
  'guest',
  ({ user, params, body: { restaurantId } }) => {
    const current = currentVouchers(user.id);
    const ownAndCommon = [
      ...current.filter((voucher) => voucher.restaurantId === restaurantId),
      ...current.filter((voucher) => !voucher.restaurantId),
    ];
    return paged(restaurantId ? ownAndCommon : current, params, (voucher) => toReply(voucher, user.id));
  },
);

function toReply({ code, picture, ...voucher }: Voucher, userId: number): VoucherRecord {
  const restaurant = voucher.restaurantId ? restaurants.get(voucher.restaurantId, userId) : undefined;
  return {
    ...voucher,
    userId: voucher.userId ?? null,
    restaurantName: restaurant?.name ?? null,
    imageUrl: restaurant?.profileUrl ?? picture,
  };
}

call<{ voucherCode: string }>('POST /discount/validateVoucherCode', 'guest', ({ user, body }) => {
  const wanted = body.voucherCode.trim().toUpperCase();
  const voucher = currentVouchers(user.id).find(({ code }) => code === wanted);
  if (!voucher) return { isValid: false, discountInfo: null };
  const { id, discount, isParcelDiscount, maxCapped, maxRedeemCount } = voucher;
  const { maxRedeemPerUser, minCartValue, title, type } = voucher;
  return {
    isValid: true,
    discountInfo: {
      id,
      discount,
      isParcelDiscount,
      maxCapped,
      maxRedeemCount,
      maxRedeemPerUser,
      minCartValue,
      title,
      type,
    },
  };
});

call('GET /discount/detail/terms/:voucherId', 'guest', ({ user, params }) => {
  const voucher = vouchers.get(params.voucherId, user.id);
  const { imageUrl, expireDate, title } = toReply(voucher, user.id);
  return {
    discount: { profileUrl: imageUrl, expireDate, title },
    terms: termsOf(voucher).map((termText, index) => ({ id: index + 1, termText })),
  } satisfies VoucherDetailsData;
});

function termsOf({ minCartValue, maxCapped, maxRedeemPerUser, userId }: Voucher): string[] {
  return [
    'Choose the voucher before you place your order. It can’t be added later.',
    minCartValue ? `Your order must come to at least RM ${formatCurrency(minCartValue)}.` : '',
    maxCapped ? `It takes off up to RM ${formatCurrency(maxCapped)}.` : '',
    userId ? 'It is reserved for your account.' : '',
    maxRedeemPerUser && maxRedeemPerUser > 1
      ? `You can use it ${maxRedeemPerUser} times.`
      : 'You can use it once.',
    'One voucher for each order. It has no cash value.',
  ].filter(Boolean);
}
