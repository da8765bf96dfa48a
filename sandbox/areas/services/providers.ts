import { setInterval } from 'node:timers/promises';
import type { ProviderCertification, ServiceProvider } from '@/features/services/types';
import { call } from '../../core/calls';
import { act, STEP_MS } from '../../core/otherSide';
import { tell, tellEveryone } from '../../core/realtime';
import { type Item, Records } from '../../core/records';

/** Ratings come from the provider's services. */
export type Provider = Item &
  Omit<ServiceProvider, 'providerRating' | 'totalRatingCount'> & { certificates: ProviderCertification[] };

type Row = [
  id: number,
  name: string,
  profession: string,
  picture: string,
  experienceYears: number,
  totalCompletedOrders: number,
  ongoingOrders: number,
  bio: string,
  more?: Partial<Provider>,
];

const licences: ProviderCertification[] = [
  { id: 1, name: 'Licensed plumber, class A', imageURL: '/pictures/certificates/licence.webp' },
  { id: 2, name: 'Water safety 2026', imageURL: '/pictures/certificates/award.webp' },
  { id: 3, name: 'First aid at work', imageURL: '' },
];
const premium = { subscriptionCode: 'premium', certificates: licences.slice(1) };

// biome-ignore format: one provider in two lines
const rows: Row[] = [
  [31, 'Rajan Plumbing', 'Master plumber', 'plumber', 14, 1240, 3,
    'Rajan and his two brothers have looked after the pipes of Kuala Lumpur since 2012. They come when they say, explain what they do, and leave your bathroom cleaner than they found it.',
    { subscriptionCode: 'premium', certificates: licences }],
  [32, 'Uncle Lim Electrical', 'Electrician', 'builder', 31, 860, 0,
    'Thirty years of wiring shophouses and homes. Uncle Lim takes his time, and his work lasts.', { isAvailableForWork: 0 }],
  [33, 'Sejuk Aircon', 'Air conditioning technician', 'cooler', 8, 640, 5,
    'We bring the cool back, on weekends too. Every unit is tested before we leave.', premium],
  [34, 'Farah Home Care', 'Cleaner', 'cleaner', 6, 910, 4,
    'Farah’s team of five cleans with products that are safe for children and cats.', premium],
  [35, 'Warna Painters', 'Painter', 'painter', 9, 215, 1,
    'From a fresh white to a jungle on the nursery wall. We help you choose, and we cover every floor.'],
  [36, 'Bujang Movers', 'Mover', 'mover', 11, 530, 2,
    'Strong arms, soft blankets, and a van for every flat. We have never dropped a piano.'],
  [37, 'Kebun Pak Din', 'Gardener', 'gardener', 22, 388, 0,
    'Pak Din knows what grows in the heat. He trims, plants and waters, and tells you how to keep it green.'],
  [38, 'Mei at Home', 'Hair and make-up artist', 'hairdresser', 7, 702, 2,
    'Mei brings the salon to your living room: mirror, cape, everything. You only need a chair.', premium],
  [39, 'Cikgu Hana', 'Teacher', 'teacher', 12, 455, 6,
    'Hana has taught at three schools and makes fractions feel like a game.', premium],
  [40, 'Baik Pulih', 'Repair technician', 'technician', 10, 1105, 7,
    'Phones, laptops, washing machines: if it can be opened, we can repair it. No repair, no charge.'],
  [41, 'Lim & Daughters', 'Plumber', 'electrician', 18, 690, 1,
    'A family business in its second generation. Honest prices, told before we start.'],
  [42, 'Sinar Electrical', 'Electrician', 'wirer', 5, 320, 2,
    'Registered electricians for lights, fans and everything with a fuse.', premium],
  [43, 'Hafiz the Handyman', 'Carpenter', 'carpenter', 13, 770, 3,
    'Shelves, doors, hinges and that one thing that has been loose for years.'],
  [44, 'Cikgu Arif', 'Language and music teacher', 'tutor', 9, 260, 1,
    'Lessons with patience and plenty of songs, for children and for grown-ups who start late.'],
];

export const providers = new Records<Provider>('providers', rows.map(newProvider));

function newProvider([
  id,
  name,
  profession,
  picture,
  experienceYears,
  totalCompletedOrders,
  ongoingOrders,
  bio,
  more,
]: Row): Provider {
  return {
    id,
    name,
    profession,
    profileImage: `/pictures/people/provider-${picture}.webp`,
    experienceYears,
    totalCompletedOrders,
    ongoingOrders,
    bio,
    subscriptionCode: 'basic',
    isAvailableForWork: 1,
    certificates: [],
    ...more,
  };
}

providers.otherSide = {
  after({ id: providerId, isAvailableForWork: status }, before, userId) {
    if (status === before.isAvailableForWork) return;
    const event = { event_name: 'PROVIDER_AVAILABILITY_UPDATE', providerId, status };
    if (userId) tell(userId, event);
    else tellEveryone(event);
  },
};

/** Goes offline and returns all the time, to see what the app makes of it. */
async function comeAndGo(providerId: number) {
  for await (const _ of setInterval(STEP_MS, null, { ref: false })) {
    act(providers, providerId, { isAvailableForWork: 1 - providers.get(providerId).isAvailableForWork });
  }
}
comeAndGo(33);

call<{ providerId: number }>(
  'POST /service/provider/certifications/getAllByProviderId',
  'guest',
  ({ user, body }) => ({ records: providers.get(body.providerId, user.id).certificates }),
);
