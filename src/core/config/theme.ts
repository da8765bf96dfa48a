import { Dimensions, PixelRatio } from 'react-native';
import { type PlatformVariant, platformVariant } from './platformVariant';

const { width, height } = Dimensions.get('window');

/**
 * The window's size at the start; later changes are ignored. The app is always upright, but a notification may start
 * it while the phone lies on its side.
 */
export const SCREEN_WIDTH = Math.min(width, height);
export const SCREEN_HEIGHT = Math.max(width, height);

export const colors = {
  infoBanner: '#FFEBC6',
  servicesTextMain: '#202020',
  servicesMuted: '#909090',
  servicesTextMuted: '#909090',
  skeleton: '#F4F4F4',
  servicesPrimary: '#FF6622',
  skeletonDark: '#EAECEF',
  servicesBlue: '#EBF0FE',
  skeletonLight: '#F9F9F9',
  ratingStar: '#F6BB09',
  secondary: '#FF9000',
  unlike: '#555555',
  line: '#E3E5E8',
  barIcon: '#C3C9D5',
  darkGreen: '#00710B',
  purple: '#B522FF',
  positive: '#2CA0A0',
  primaryDark: '#E3581C',
  primary: '#FF6622',
  white: '#FFFFFF',
  black: '#000000',
  gray: '#B3B3B3',
  softGray: '#F5F7FA',
  card: '#F4F4F6',
  orderType: '#D9D9D9',
  notePlaceholder: '#ACB0B9',
  itemTagBorder: '#ECEDEF',
  background: '#F9F9F9',
  inputBorder: '#F7F7F7',
  mutedBorder: '#F3ECE7',
  muted: '#565C67',
  bottombar: '#F3F0F0',
  surface: '#FFF5F2',
  surfaceLight: '#FFF9F7',
  surfaceDark: '#FFE9E3',
  border: '#B7BBC3',
  textMain: '#202020',
  textMuted: '#909090',
  placeholder: '#B3B3B3',
  danger: '#D32F2F',
  dangerLight: '#FFEBEE',
  success: '#4CAF50',
  green: '#E6F7E6',
  warning: '#FFB200',
  warningDark: '#FFA500',
  info: '#17A2B8',
  blue: '#D5FFFF',
  primaryLight: '#FFEBD9',
  star: '#EDBC42',
  heart: '#ED6F39',
  switchTrack: '#E3E5E8',
  accepted: '#CC87EB',
  primary60: '#FF662299',
  expressCard: '#EAEAEA',
} as const;

/** Colours that only tell kinds of things apart. */
export const tints = {
  freeDelivery: { color: '#0E9384', background: '#E6F7F4' },
  priceOff: { color: '#2F6B34', background: '#EAF7EC' },
  discount: { color: '#6E56CF', background: '#F0EDFF' },
  menuDiscount: { color: '#C25E00', background: '#FFF1E5' },
  voucher: { color: '#0061A8', background: '#E8F3FF' },
  waiting: { color: '#FF9500', background: '#FF95001A' },
  underWay: { color: '#007AFF', background: '#007AFF1A' },
  completed: { color: '#34C759', background: '#34C7591A' },
  ended: { color: '#FF3B30', background: '#FF3B301A' },
  offers: ['#FF8A00', '#FF7A00', '#FF6A00', '#FF5A00', '#F45100', '#E64A00', '#D84315', '#BF360C'],
} as const;

export const marketplaceColors = {
  star: '#F5A623',
  saving: '#E65100',
  savingGround: '#FFF3E0',
  soldOut: '#FF6B6B',
} as const;

/** The town on the browser's maps. */
export const mapColors = {
  land: '#F7F2EA',
  quarter: '#FAEDE1',
  house: '#F0E7DB',
  houseShade: '#DDD0C0',
  park: '#D6ECC8',
  tree: '#C3E3B2',
  path: '#EAF5E1',
  water: '#A9DDEC',
  shore: '#C9EBF4',
  street: '#FFFFFF',
  streetEdge: '#E4DACD',
  mainRoad: '#FFE2B0',
  mainRoadEdge: '#F2C888',
  name: '#A3927F',
} as const;

/** Every font is one weight heavier than its name says. Styles set `fontFamily` only, never `fontWeight`. */
export const fonts = {
  thin: 'Nunito-Regular',
  regular: 'Nunito-Medium',
  medium: 'Nunito-SemiBold',
  semiBold: 'Nunito-Bold',
  bold: 'Nunito-ExtraBold',
} as const;

const FONT_FACTORS = {
  xs: 0.026,
  sm: 0.031,
  base: 0.035,
  lg: 0.038,
  xl: 0.042,
  '2xl': 0.05,
  '3xl': 0.062,
  '4xl': 0.074,
} as const;

type FontSizes = Record<keyof typeof FONT_FACTORS, number>;

export function fontSizesFor(width: number, variant: PlatformVariant): FontSizes {
  const scale = width * (variant === 'ios' ? 0.91 : 0.9);
  const sizes = Object.entries(FONT_FACTORS).map(([name, factor]) => [name, factor * scale]);
  return Object.fromEntries(sizes) as FontSizes;
}

export const fontSizes = fontSizesFor(SCREEN_WIDTH, platformVariant);

export const spacing = { xs: 8, sm: 16, md: 24, lg: 32, xl: 40, xxl: 48, xxxl: 100 } as const;

export const borderRadius = {
  none: 0,
  sm: 2,
  md: 6,
  lg: 8,
  xl: 12,
  '2xl': 16,
  '3xl': 24,
  full: 9999,
} as const;

/** Scales a height from the 812-point-high design to this window. */
export function normalizeHeight(
  designHeight: number,
  window = { height: SCREEN_HEIGHT, pixelRatio: PixelRatio.get() },
  variant = platformVariant,
): number {
  const scaled = (designHeight * window.height) / 812;
  const snapped = Math.round(scaled * window.pixelRatio) / window.pixelRatio;
  return Math.round(snapped) + (variant === 'ios' ? 0 : 4);
}
