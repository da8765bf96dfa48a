import type { SavedAddress } from '@/features/profile/types';
import { addressAt, type Point, TOWN_CENTRE } from '../../core/places';
import { restaurants } from '../restaurants/restaurants';
import { addresses } from './addresses';

const KM_IN_DEGREES = 1 / 111.195;

/** From restaurant 42, the gym is close, home costs extra, and the office is too far away. */
function northOfRestaurant(km: number): Point {
  const { lat, lng } = restaurants.get(42);
  return { lat: lat + km * KM_IN_DEGREES, lng };
}

type Seed = Pick<SavedAddress, 'name' | 'address'> & Partial<SavedAddress> & Point;

function add(userId: number, seeds: Seed[], selected: string): void {
  const nothing = { locationDetail: '', landMark: '', contactName: '', contactPhone: '', noteToRider: '' };
  // The last one is the newest.
  for (const seed of seeds.reverse()) {
    addresses.add({ ...nothing, ...seed, userId, isSelected: seed.name === selected });
  }
}

const aina = { contactName: 'Aina Rahman', contactPhone: '+60123450007' };

const ofAina: Seed[] = [
  {
    name: 'Home',
    address: '12 Jalan Wilayah Indah, Taman Wilayah Selayang, 68100 Batu Caves',
    locationDetail: 'Block B, level 8, unit 3',
    landMark: 'Opposite the playground',
    noteToRider: 'Please call from the guard house.',
    ...aina,
    ...northOfRestaurant(7),
  },
  {
    name: 'Work',
    address: 'Menara Cempaka, 5 Jalan Industri Selayang, 68100 Batu Caves',
    locationDetail: 'Level 21, reception',
    ...aina,
    ...northOfRestaurant(12),
  },
  {
    name: 'Gym',
    address: '88 Jalan Ipoh Kecil, 50350 Kuala Lumpur',
    noteToRider: 'Leave it at the counter.',
    ...aina,
    ...northOfRestaurant(2),
  },
  {
    name: 'Studio',
    address: addressAt(TOWN_CENTRE),
    locationDetail: 'Second floor, blue door',
    noteToRider: 'The bell is broken, please knock.',
    ...aina,
    ...TOWN_CENTRE,
  },
  {
    name: 'Parents',
    address: 'NO 5 LORONG KURAU, 59100 KUALA LUMPUR',
    contactName: 'Rahman Ismail',
    contactPhone: '+60123450107',
    lat: 3.1187,
    lng: 101.6742,
  },
  {
    name: 'Aunt Salmah',
    address: '31 Jalan Telawi 4, 59100 Kuala Lumpur',
    contactName: 'Salmah Yusof',
    contactPhone: '+60123450108',
    noteToRider: 'Mind the cats.',
    lat: 3.1312,
    lng: 101.6703,
  },
  { name: 'Campus', address: 'Jalan Universiti, 50603 Kuala Lumpur', lat: 3.1209, lng: 101.6538 },
  {
    name: 'Badminton hall',
    address: '7 Jalan Kiara 3, 50480 Kuala Lumpur',
    locationDetail: 'Court 4',
    lat: 3.1695,
    lng: 101.6522,
  },
  { name: 'Library', address: '232 Jalan Tun Razak, 50400 Kuala Lumpur', lat: 3.1713, lng: 101.7091 },
  {
    name: 'Holiday flat',
    address: '9 Jalan Main Bazaar, 93000 Kuching',
    landMark: 'Beside the river',
    lat: 1.5589,
    lng: 110.3452,
  },
  { name: 'Clinic', address: '14 Jalan Yong Shook Lin, 46200 Petaling Jaya', lat: 3.1069, lng: 101.6071 },
];

const ben = { contactName: 'Ben Tan', contactPhone: '+60123450008' };

const ofBen: Seed[] = [
  {
    name: 'Home',
    address: addressAt(TOWN_CENTRE),
    locationDetail: 'Unit 12-5',
    noteToRider: 'Leave it with the guard.',
    ...ben,
    ...TOWN_CENTRE,
  },
  { name: 'Work', address: 'Jalan Stesen Sentral 5, 50470 Kuala Lumpur', ...ben, lat: 3.1339, lng: 101.6868 },
];

add(7, ofAina, 'Studio');
add(8, ofBen, 'Home');
