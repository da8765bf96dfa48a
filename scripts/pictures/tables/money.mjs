/** Ways to pay and vouchers. */
const method = (object) => ({ size: [144], whole: object });
/**
 * Objects are listed from back to front, and the horizon is a share, not a number of pixels.
 */
const voucher = (tint, objects) => ({ size: [480, 320], backdrop: 'room', tint, horizon: 0.6, objects });

/**
 * These names have no ending, since folders.mjs adds it: cash becomes cash.webp. The names in
 * fixedNames below bring their own endings.
 */
export const payments = {
  cash: method('banknotes'),
  wallet: method('walletFull'),
  card: method('card'),
  'online-banking': method('bankOnPhone'),
  'phone-pay': method('phoneWithPayment'),
};

/** These three lie where the app looks for them, under fixed names. */
export const fixedNames = {
  'googlepay.png': method('googlePayCard'),
  'applepay.png': method('applePayCard'),
  'zavitoapp.jpg': { size: [400], backdrop: 'brand', objects: [['markWhite', 200, 312, 182]] },
};

/**
 * The cloud and the balloon float, so their shadows are off. The name deliveryScooter stands for a
 * group in groups.mjs, a scooter with its box.
 */
export const vouchers = {
  'price-off': voucher('ember', [
    ['coins', 130, 250, 130],
    ['coupon', 280, 262, 190, { turn: -8 }],
  ]),
  'percent-off': voucher('berry', [
    ['gift', 330, 250, 130],
    ['priceTag', 190, 262, 160],
  ]),
  'free-delivery': voucher('honey', [
    ['cloud', 90, 110, 84, { shadow: false }],
    ['deliveryScooter', 226, 272, 240],
  ]),
  cashback: voucher('leaf', [
    ['coins', 340, 240, 120],
    ['walletFull', 200, 262, 190],
  ]),
  welcome: voucher('lagoon', [
    ['balloon', 100, 210, 64, { shadow: false }],
    ['partyPopper', 380, 240, 110],
    ['gift', 236, 266, 170],
  ]),
};
