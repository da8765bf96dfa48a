import type { TopupTransaction } from '@/features/wallet/types';
import { call } from '../../core/calls';
import { type Item, newId, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import { claimPayment, type Offer } from '../cardPayments';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import { credit, tellBalance } from './ledger';

const PRESETS = [10, 20, 50, 100];
const MINIMUM = 2;

call('GET /payments/topups/getAllTopups', 'guest', () =>
  PRESETS.map((amount, index) => ({ id: index + 1, amount })),
);

/** The app learns from the reply that the money is there. */
call<TopupTransaction>('POST /payments/transctionsLogs/create', 'customer', ({ user, body }) => {
  const { amount, paymentKey } = body;
  claimPayment(
    user.id,
    paymentKey,
    'wallet',
    topup(amount, () => credit(user.id, amount)),
  );
});

sellAtBank<TopupTransaction>('wallet', ({ amount }, userId) =>
  topup(amount, () => {
    const movement = credit(userId, amount);
    tellBalance(userId);
    return movement;
  }),
);

function topup(amount: number, make: Offer['make']): Offer {
  return { price: () => (amount >= MINIMUM ? amount : refuse(`Please add at least RM ${MINIMUM}.`)), make };
}

type WalletVoucher = Item & { code: string; amount: number; isUsed: boolean };

const walletVouchers = new Records<WalletVoucher>('walletVouchers', [
  { id: 1, code: 'ABCD1234XY', amount: 10, isUsed: false },
  { id: 2, code: 'USED1234XY', amount: 10, isUsed: true },
  /** The fallback code of the browser build, see `scripts/project.mjs`. */
  { id: 3, code: 'ZAVIT2027000000001', amount: 20, isUsed: false },
]);

/** A new voucher for one customer. Returns its code. */
export function addWalletVoucher(userId: number, amount: number): string {
  const id = newId();
  const code = `ZAVIT${String(id).padStart(13, '0')}`;
  walletVouchers.add({ userId, code, amount, isUsed: false }, id);
  return code;
}

call<{ voucherCode: string }>(
  'POST /payments/wallet/rechargeWalletByVoucherCode',
  'customer',
  ({ user, body }) => {
    const voucher = walletVouchers.all(user.id).find(({ code }) => code === body.voucherCode);
    if (!voucher) refuse('This voucher code is not valid.');
    if (voucher.isUsed) refuse('This voucher code has already been used.');
    walletVouchers.change(voucher.id, { isUsed: true }, user.id);
    credit(user.id, voucher.amount);
    return { amount: voucher.amount };
  },
);
