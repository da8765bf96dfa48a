/*
 * Fills the message records with one customer's chats with two providers as soon as the module
 * loads. Each `addDay` call turns a script of lines into rows: the place in the list decides side,
 * time and read state, while `contentOf` decides text and type. The days of a chat are added from
 * the oldest to the newest, and their dates count from today, so the chats do not grow old.
 */
import type { ChatOffer } from '@/features/chat/offers';
import { daysFromNow } from '../../core/dates';
import { messages, type ProviderMessage } from './providerChats';

const AINA = 7;
const RAJAN = 31;
const LIM = 32;
const MINUTE_MS = 60_000;

/**
 * Plain text, or an object whose key tells its kind. `contentOf` tests for these keys, so a new
 * kind needs a branch there before the last one, which takes the rest as offers.
 */
type Line = string | { offer: Partial<ChatOffer> } | { picture: string } | { place: string };

/**
 * What customer and provider wrote in turn, two minutes apart. After an empty line, the same side writes
 * again. The lines from `firstUnread` on are new.
 */
function addDay(providerId: number, start: string, lines: Line[], firstUnread = lines.length): void {
  for (const [index, line] of lines.entries()) {
    // An empty line stores nothing but still uses up its turn and its two minutes. In the talk
    // about parking, the empty line has index 7, so the place at index 8 is the customer's again,
    // 16 minutes after the start.
    if (!line) continue;
    // Even places belong to the customer, odd ones to the provider. Adding or removing a single
    // line swaps the sides of all that follow.
    const isFromProvider = index % 2 === 1;
    // `firstUnread` is compared with the index, which counts empty lines too. Its default is the
    // number of lines, which leaves nothing unread.
    messages.add({
      ...contentOf(line),
      userId: AINA,
      providerId,
      isFromProvider,
      dateAdded: new Date(Date.parse(start) + index * 2 * MINUTE_MS).toISOString(),
      isRead: !isFromProvider || index < firstUnread,
    });
  }
}

function contentOf(line: Line): Pick<ProviderMessage, 'message' | 'type' | 'offer'> {
  if (typeof line === 'string') return { message: line, type: 'normal' };
  if ('picture' in line) return { message: line.picture, type: 'image' };
  if ('place' in line) return { message: line.place, type: 'link' };
  // The text stays empty because `textOf` builds it from the offer. Fields of the line win over
  // the defaults: the copper pipe has its own price of 390 but keeps 3 for `deliveryTime` and 2
  // for `revisions`.
  return { message: '', type: 'offer', offer: { ...newOffer, ...line.offer } };
}

/**
 * Must stand above the first `addDay` call: those calls run while the module loads, and
 * `contentOf` would fail on a constant that is not set yet.
 */
const newOffer: ChatOffer = {
  serviceId: 1,
  deliveryTime: 3,
  revisions: 2,
  price: 120,
  isWithdrawn: false,
  isBooked: false,
};

// The offer in here is withdrawn, so `findOpenOffer` passes over it.
addDay(RAJAN, daysFromNow(-71, '09:02'), [
  'Good morning! The water in my bathroom is brown. Is that the pipe?',
  'Good morning Aina! Only in the morning, or all day?',
  'Only for the first minute.',
  'Then it is rust in the old pipe. It is not dangerous, but it gets worse.',
  'Oh no. What does it cost to replace it?',
  { offer: { serviceId: 14, title: 'New copper pipe for the bathroom', price: 390, isWithdrawn: true } },
  'That is more than I thought. Is there anything smaller?',
  'We can replace only the part behind the basin. You will find it in our services.',
  'I have booked that, thank you!',
  'Thank you! See you on Wednesday.',
]);
addDay(RAJAN, daysFromNow(-69, '11:20'), [
  'I am so sorry, I have to cancel. My landlord sends his own plumber.',
  'No problem at all. Your money is on its way back.',
  'You are very kind. I will come back to you!',
  'We will be here 😊',
]);
addDay(RAJAN, daysFromNow(-44, '18:40'), [
  'Hello Rajan, my parents are moving in with me. Could you check all the taps before?',
  'With pleasure. How many are there?',
  'Five, and a shower. And the washing machine, if you have time.',
  { offer: { serviceId: 12, title: 'Check-up of a whole flat', price: 50, deliveryTime: 2, isBooked: true } },
  'Booked!',
  'Wonderful. Is there a parking space near your house?',
  'Yes, here:',
  '',
  { place: 'https://www.google.com/maps?q=3.139,101.6869' },
  'That is right beside the mosque, isn’t it?',
  'Exactly, the blue gate.',
  'Then I know it. We will be there at half past two.',
]);
addDay(RAJAN, daysFromNow(-42, '17:05'), [
  'Everything works, and it is so quiet now!',
  'That was the washer of the second tap. I left you a spare one in the drawer.',
  'You think of everything. Thank you!',
  'My pleasure. Greetings to your parents!',
]);
// The offer near the end sets neither price nor service, so it keeps 120 and service 1. It is the
// only one in these chats that is neither withdrawn nor booked, and so the one that can still be
// booked.
addDay(RAJAN, daysFromNow(-1, '19:12'), [
  'Hi Rajan, it is me again. The kitchen tap drips all night.',
  'Hello Aina! Can you send me a photo?',
  { picture: '/pictures/photos/leaking-tap.webp' },
  'I see. The cartridge is worn out. How old is the tap?',
  'Older than I am, I think 😅',
  'Then a new one is cheaper than two repairs. We have a nice one with a pull-out hose.',
  'Does it come in black?',
  'Black, steel and white.',
  'Black, please! And could you look at the one in the bathroom too? It can hardly be turned.',
  'Of course. I will put both into one offer for you.',
  'Great.',
  {
    offer: {
      title: 'New kitchen tap, bathroom tap repaired',
      description:
        'Black tap with a pull-out hose, fitted and tested. We also change the cartridge in the bathroom, clean both aerators and take the old tap away.',
    },
  },
  'That sounds perfect.',
  'Take your time. The offer is good for two weeks.',
  'Thank you, Rajan!',
  'See you soon, Aina!',
]);

// With `firstUnread` at 1, the provider's lines at index 1 and 3 are new, which makes two unread
// messages.
addDay(
  LIM,
  daysFromNow(-0.1),
  [
    'Hello Uncle Lim, the fuse for my kitchen blows once a week.',
    'Hello Aina. It is the old cable, and I have the right one here. I am away until Monday.',
    '',
    'Until then, please do not use the oven and the kettle together.',
  ],
  1,
);
