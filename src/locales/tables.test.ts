import en from './en.json';
import iban from './iban.json';
import ms from './ms.json';
import zh from './zh.json';

type Table = { [name: string]: string | Table | Table[] };

function textsOf(table: Table | Table[], path = ''): [key: string, text: string][] {
  return Object.entries(table).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : textsOf(node, `${path}${name}.`),
  );
}

const english = textsOf(en);
const englishKeys = english.map(([key]) => key);

/** Full keys from names that are grouped by their namespace. */
function keys(groups: Record<string, string>): string[] {
  return Object.entries(groups).flatMap(([namespace, names]) =>
    names.split(' ').map((name) => `${namespace}.${name}`),
  );
}

const absentInMalay = keys({
  'auth.socialButtons': 'phone',
  phoneAuth: 'title subtitle phonePlaceholder phoneError continue',
  'home.miniServices': 'services',
  'profile.invoice.status': 'all',
  restaurant: 'restaurantBusy closedMessageAlert busyTitle busyMessageAlert',
  'confirmOrder.alerts.selfPickupScheduled': 'title message confirmText cancelText',
  'confirmOrder.alerts.scheduledDelivery': 'title message confirmText cancelText',
  'restaurantStatus.closed': 'scheduleTitle scheduleMessage',
  trackOrder:
    'discount status_scheduled scheduledMessage scheduleTitle selfPickupMessageNow selfPickupMessageScheduled',
  foodOrderDetails:
    'receipt support deliveryProof rate reOrderButton downloadReceipt receiptDescription downloadingReceipt pleaseWait receiptDownloaded receiptSavedToDownloads downloadError tryAgainLater riderTip minCartDiff',
  transactionDetails:
    'refundAmount pointsDiscount discount parcelDelivery senderDetails recipientDetails parcelService orderType parcel food removedItemsTitle removedItemsInfo extraDistancePrice expressDeliveryPrice',
  express: 'services serviceComingSoon',
  'parcel.details':
    'downloadReceipt receiptDescription downloadingReceipt pleaseWait receiptDownloaded receiptSavedToDownloads downloadError tryAgainLater',
  'ruvoTandle.status': 'paymentPending paymentProceed',
});

const absentInChinese = [
  ...absentInMalay,
  ...keys({
    common: 'remove update',
    globalSearch: 'noResultsTitle noResultsMessage',
    'profile.options': 'rateUs',
    addressCard: 'noteToRider delete',
    restaurant: 'closedMessage closedTitle',
    menuItem: 'loginToAddToCart',
    'confirmOrder.alerts.selfPickup': 'title message confirmText cancelText',
    'confirmOrder.summary': 'freeDelivery',
    'confirmOrder.summary.voucher': 'voucherAvailable',
    trackOrder: 'selfPickupTitle selfPickupMessage',
    myOrders: 'allDates',
    foodOrderDetails: 'pointsUsed points pointsDiscount',
    topup: 'fpxPaymentPending',
    express:
      'onDemandHelpTitle onDemandHelpSubtitle stepPickup stepDropoff stepVehicle tapToSelectPickup tapToSelectDropoff sizeOfPackageHelp comingSoon',
    'parcel.details': 'pointsUsed points pointsDiscount',
  }),
];

const absentInIban = [
  ...absentInChinese,
  ...keys({
    'rewards.card': 'receivedTextProvider spentTextProvider receivedTextParcel spentTextParcel',
  }),
];

const sameEverywhere = keys({
  'phoneOtpOptionsModal.whatsApp': 'title',
  'profile.invite': 'url',
  orderRating: 'imageSelection',
  'rewards.card': 'orderIdPrefix amountPrefix',
  wallet: 'header',
  'wallet.card': 'hiddenAmount',
  express: 'expressServiceTitle',
  ruvoTandle: 'title serviceTitle helpStore helpBuy',
  'ruvoTandle.helpStoreProcessing': 'title',
  'ruvoTandle.card': 'pin',
  'ruvoTandle.details': 'pin',
});

const sameInMalayAndIban = [
  'malaysia',
  ...keys({
    alert: 'ok',
    'phoneOtpOptionsModal.sms': 'title',
    'home.miniServices': 'topUp',
    profile: 'devTag',
    editProfile: 'smsOtpType',
    addressCard: 'edit',
    cartCard: 'items',
    trackOrder: 'items',
    myOrders: 'status',
    'orderCard.items': 'singular',
    transactionCard: 'topup',
    'transactionHistory.statusFilter': 'status',
    'express.orderCard': 'id pin',
    'ruvoTandle.details': 'status',
  }),
];

const sameInMalayAndChinese = keys({
  'confirmOrder.summary.tips': 'selected',
  phoneBill: 'amountLimit',
  'express.tracking': 'serviceName',
  'parcel.details': 'serviceName',
});

const found = (text: string, pattern: RegExp) => [...(text.match(pattern) ?? [])].sort().join();

type Trait = 'placeholders' | 'line breaks' | 'figures' | 'product name' | 'service name' | 'capitals';

/** Traits that a translation must share with its English text. */
const traits: Record<Trait, (text: string) => string | boolean> = {
  placeholders: (text) => found(text, /\{+\w+\}+/g),
  'line breaks': (text) => found(text, /\n+(• )?/g),
  figures: (text) => found(text, /\d+/g),
  'product name': (text) => /zavito|vuzezuzed/i.test(text),
  'service name': (text) => /ruvo ?tandle/i.test(text),
  capitals: (text) => /[A-Z]/.test(text) && text === text.toUpperCase(),
};

type Translation = {
  language: string;
  table: Table;
  /** Missing on purpose: English is shown. */
  absent: string[];
  /** Same wording as in English. */
  same: string[];
  /** Texts that differ from English in a trait. */
  exceptions: Partial<Record<Trait, string[]>>;
};

const translations: Translation[] = [
  {
    language: 'Malay',
    table: ms,
    absent: absentInMalay,
    same: [
      ...sameEverywhere,
      ...sameInMalayAndIban,
      ...sameInMalayAndChinese,
      'express.stepPickup',
      'express.stepDropoff',
      'ruvoTandle.terms.section6_3Title',
    ],
    exceptions: {},
  },
  {
    language: 'Chinese',
    table: zh,
    absent: absentInChinese,
    same: [...sameEverywhere, ...sameInMalayAndChinese],
    exceptions: {
      figures: ['otpVerification.headingPhone', 'otpVerification.headingEmail', 'menuItem.chooseOne'],
      'product name': [
        'confirmOrder.summary.points.label',
        'confirmOrder.summary.points.discount',
        'ruvoTandle.checkout.pointDiscounts',
      ],
    },
  },
  {
    language: 'Iban',
    table: iban,
    absent: absentInIban,
    same: [
      ...sameEverywhere,
      ...sameInMalayAndIban,
      'error',
      ...keys({
        'signup.inputs.email': 'label',
        'auth.inputs.email': 'label',
        'confirmOrder.summary': 'subtotal total',
        'orders.card.status': 'checkout',
        foodOrderDetails: 'subtotal total',
        topupAndBillingTransactionDetails: 'total online',
      }),
      ...englishKeys.filter((key) => key.startsWith('ruvoTandle.terms.')),
    ],
    exceptions: {
      'product name': ['parcel.details.redeemedPoints'],
      capitals: ['express.pickupPoint', 'express.dropPoint'],
    },
  },
];

test('English holds every text', () => {
  expect(english.filter(([, text]) => !text)).toEqual([]);
});

describe.each(translations)('$language', ({ language, table, absent, same, exceptions }) => {
  const texts = new Map(textsOf(table));
  const translated = english.filter(([key]) => texts.has(key));

  test('has its texts in the order of the English table', () => {
    expect([...texts.keys()]).toEqual(englishKeys.filter((key) => !absent.includes(key)));
    expect([...texts].filter(([, text]) => !text)).toEqual([]);
  });

  test('says in English only what should be', () => {
    const unchanged = translated.filter(([key, text]) => texts.get(key) === text);
    expect(unchanged.map(([key]) => key).sort()).toEqual([...same].sort());
  });

  test('uses one wording for one and for many', () => {
    expect(texts.get('cartCard.items_plural')).toBe(texts.get('cartCard.items'));
    expect(texts.get('trackOrder.items_plural')).toBe(texts.get('trackOrder.items'));
    expect(texts.get('orderCard.items.plural')).toBe(texts.get('orderCard.items.singular'));
  });

  // Chinese has no capitals, and keeps Latin names as they are written.
  const kept = Object.entries(traits).filter(([trait]) => trait !== 'capitals' || language !== 'Chinese');

  test.each(kept)('keeps the %s of each text', (trait, read) => {
    const broken = translated.filter(([key, text]) => read(texts.get(key) ?? '') !== read(text));
    expect(broken.map(([key]) => key).sort()).toEqual([...(exceptions[trait as Trait] ?? [])].sort());
  });
});

test('Chinese is written in Chinese characters', () => {
  const latin = textsOf(zh).filter(([, text]) => !/\p{Script=Han}/u.test(text));
  expect(latin.map(([key]) => key).sort()).toEqual([...sameEverywhere, ...sameInMalayAndChinese].sort());
});
