/*
 * Holds the fixed contents of the shop: categories, banners, products and the look of the badges.
 * The tables are tied together by plain strings that the compiler does not compare: a product's
 * `category` has to equal the `id` of a category, or `productsIn` will not find it there. The id
 * `all` is special, since `productsIn` answers it with the whole product table, so no product
 * should use it as its category. The pictures are bundled with the app, and an entry without one
 * still has its `icon`. Colours are written with six digits, because screens append two more for a
 * lighter shade.
 */
import beauty from '@/assets/marketplace/beauty.png';
import books from '@/assets/marketplace/books.png';
import deskOrganiser from '@/assets/marketplace/deskOrganiser.webp';
import diffuser from '@/assets/marketplace/diffuser.webp';
import earbuds from '@/assets/marketplace/earbuds.webp';
import electronics from '@/assets/marketplace/electronics.png';
import fashion from '@/assets/marketplace/fashion.png';
import fitnessWatch from '@/assets/marketplace/fitnessWatch.webp';
import hairDryer from '@/assets/marketplace/hairDryer.webp';
import home from '@/assets/marketplace/home.png';
import laptopStand from '@/assets/marketplace/laptopStand.webp';
import paperback from '@/assets/marketplace/paperback.webp';
import poloShirt from '@/assets/marketplace/poloShirt.webp';
import runningShoe from '@/assets/marketplace/runningShoe.webp';
import serum from '@/assets/marketplace/serum.webp';
import sports from '@/assets/marketplace/sports.png';
import wrapDress from '@/assets/marketplace/wrapDress.webp';
import yogaMat from '@/assets/marketplace/yogaMat.webp';
import type { MarketplaceBanner, MarketplaceCategory, MarketplaceProduct } from '../types';

/** The first one stands for every product. */
export const MARKETPLACE_CATEGORIES: readonly MarketplaceCategory[] = [
  { id: 'all', name: 'All', icon: 'view-grid', bg: '#FF6622' },
  { id: 'electronics', name: 'Electronics', icon: 'lightning-bolt', iconUrl: electronics, bg: '#1565C0' },
  { id: 'fashion', name: 'Fashion', icon: 'hanger', iconUrl: fashion, bg: '#AD1457' },
  { id: 'home', name: 'Home', icon: 'home-variant', iconUrl: home, bg: '#2E7D32' },
  { id: 'beauty', name: 'Beauty', icon: 'flower', iconUrl: beauty, bg: '#6A1B9A' },
  { id: 'sports', name: 'Sports', icon: 'run-fast', iconUrl: sports, bg: '#C62828' },
  { id: 'books', name: 'Books', icon: 'book-open-variant', iconUrl: books, bg: '#283593' },
];

/**
 * The texts are fixed and not worked out from the products, so a change to prices or to the
 * catalogue leaves them as they are. `gradient` takes exactly two colours; the type rejects one or
 * three. The category "All" in the table above has no picture either, so like the banners it
 * relies on its `icon`, which must be a name that `IconName` knows.
 */
export const MARKETPLACE_BANNERS: readonly MarketplaceBanner[] = [
  {
    id: 'b1',
    tag: 'LIMITED TIME',
    title: 'Flash Sale',
    subtitle: 'Up to 70% off selected items',
    gradient: ['#FF6622', '#E3441A'],
    icon: 'lightning-bolt',
  },
  {
    id: 'b2',
    tag: 'FREE DELIVERY',
    title: 'Free Shipping',
    subtitle: 'On all orders above RM 50',
    gradient: ['#1565C0', '#0D47A1'],
    icon: 'truck-fast',
  },
  {
    id: 'b3',
    tag: 'JUST ARRIVED',
    title: 'New Arrivals',
    subtitle: 'Fresh picks added every week',
    gradient: ['#6A1B9A', '#4A148C'],
    icon: 'star-shooting',
  },
];

/**
 * The order matters: it is the order without sorting, and it decides between products that compare
 * equal. Ids must be unique, as `productsById` takes the first match, and `SAMPLE_CART` uses the
 * same ids with its own copies of title and price. `productsIn` can hand out this very array, so
 * sort a copy, as `inOrder` does. `originalPrice` is left out where nothing is reduced, which
 * gives a discount of 0; for p2, 199 instead of 259 gives 23%. `badge` is set by hand and
 * independent of that: p2 is reduced, yet its badge is `hot`.
 */
export const MARKETPLACE_PRODUCTS: readonly MarketplaceProduct[] = [
  {
    id: 'p1',
    title: 'Wireless Noise Cancelling Earbuds',
    price: 89.9,
    originalPrice: 149,
    rating: 4.7,
    reviewCount: 2341,
    imageUrl: earbuds,
    icon: 'headphones',
    iconBg: '#1565C0',
    category: 'electronics',
    badge: 'sale',
    seller: { name: 'TechMart MY', rating: 4.8, totalSales: 15200, verified: true },
    description:
      'Premium wireless earbuds with active noise cancellation, 30-hour battery life, and IPX5 water resistance. Perfect for commuting, gym sessions, or work-from-home. Includes wireless charging case.',
    specs: [
      { label: 'Connectivity', value: 'Bluetooth 5.3' },
      { label: 'Battery Life', value: '30 hours (ANC off)' },
      { label: 'Water Rating', value: 'IPX5' },
      { label: 'Driver Size', value: '10mm' },
    ],
    inStock: true,
  },
  {
    id: 'p2',
    title: 'Smart Fitness Watch',
    price: 199,
    originalPrice: 259,
    rating: 4.5,
    reviewCount: 876,
    imageUrl: fitnessWatch,
    icon: 'watch',
    iconBg: '#263238',
    category: 'electronics',
    badge: 'hot',
    seller: { name: 'GadgetZone', rating: 4.6, totalSales: 8900, verified: true },
    description:
      'Track your health 24/7 with heart rate monitoring, SpO2, sleep tracking, and GPS. 14-day battery life. Compatible with iOS and Android. Over 100 workout modes.',
    specs: [
      { label: 'Display', value: '1.43" AMOLED' },
      { label: 'Battery', value: '14 days' },
      { label: 'Water Rating', value: '5ATM' },
      { label: 'GPS', value: 'Built-in' },
    ],
    inStock: true,
  },
  {
    id: 'p3',
    title: 'Adjustable Laptop Stand',
    price: 45,
    rating: 4.3,
    reviewCount: 1204,
    imageUrl: laptopStand,
    icon: 'laptop',
    iconBg: '#2E7D32',
    category: 'electronics',
    badge: 'new',
    seller: { name: 'DeskSetup Pro', rating: 4.4, totalSales: 3200, verified: false },
    description:
      'Ergonomic aluminium laptop stand with 6 height settings. Foldable and portable. Supports laptops from 10" to 17". Improves posture and reduces neck strain.',
    specs: [
      { label: 'Material', value: 'Aluminium Alloy' },
      { label: 'Max Load', value: '10 kg' },
      { label: 'Compatibility', value: '10" – 17" Laptops' },
      { label: 'Weight', value: '380g' },
    ],
    inStock: true,
  },
  {
    id: 'p4',
    title: 'Floral Wrap Midi Dress',
    price: 65,
    originalPrice: 99,
    rating: 4.6,
    reviewCount: 543,
    imageUrl: wrapDress,
    icon: 'hanger',
    iconBg: '#AD1457',
    category: 'fashion',
    badge: 'sale',
    seller: { name: 'StyleHouse KL', rating: 4.7, totalSales: 5600, verified: true },
    description:
      'Elegant floral wrap dress in breathable chiffon fabric. Perfect for casual outings, office wear, or special occasions. Available in S, M, L, XL.',
    specs: [
      { label: 'Material', value: '100% Polyester Chiffon' },
      { label: 'Sizes', value: 'S / M / L / XL' },
      { label: 'Care', value: 'Hand wash cold' },
    ],
    inStock: true,
  },
  {
    id: 'p5',
    title: "Men's Slim Fit Polo Shirt",
    price: 49,
    rating: 4.2,
    reviewCount: 312,
    imageUrl: poloShirt,
    icon: 'tshirt-crew-outline',
    iconBg: '#546E7A',
    category: 'fashion',
    seller: { name: 'Urban Threads', rating: 4.3, totalSales: 2100, verified: false },
    description:
      'Classic slim-fit polo in premium piqué cotton. Moisture-wicking fabric keeps you cool all day. Available in 8 colours. Suitable for casual and smart casual occasions.',
    specs: [
      { label: 'Material', value: '95% Cotton, 5% Elastane' },
      { label: 'Sizes', value: 'S / M / L / XL / XXL' },
      { label: 'Fit', value: 'Slim Fit' },
    ],
    inStock: true,
  },
  {
    id: 'p6',
    title: 'Professional Running Shoes',
    price: 129,
    originalPrice: 179,
    rating: 4.8,
    reviewCount: 1890,
    imageUrl: runningShoe,
    icon: 'shoe-sneaker',
    iconBg: '#C62828',
    category: 'sports',
    badge: 'hot',
    seller: { name: 'RunnersPro', rating: 4.9, totalSales: 22000, verified: true },
    description:
      'Lightweight responsive running shoes with engineered mesh upper and energy-return foam midsole. Suitable for road running and gym training.',
    specs: [
      { label: 'Weight', value: '245g (size 42)' },
      { label: 'Upper', value: 'Engineered Mesh' },
      { label: 'Midsole', value: 'Energy Foam' },
      { label: 'Sizes', value: '38 – 46 EU' },
    ],
    inStock: true,
  },
  {
    id: 'p7',
    title: 'Non-Slip Yoga Mat 6mm',
    price: 39.9,
    originalPrice: 55,
    rating: 4.4,
    reviewCount: 728,
    imageUrl: yogaMat,
    icon: 'yoga',
    iconBg: '#6A1B9A',
    category: 'sports',
    badge: 'sale',
    seller: { name: 'FitLife Store', rating: 4.5, totalSales: 4300, verified: true },
    description:
      '6mm thick eco-friendly TPE yoga mat with superior grip on both sides. Includes carrying strap. Odour-resistant and easy to clean. Ideal for yoga, pilates and stretching.',
    specs: [
      { label: 'Material', value: 'Eco-TPE' },
      { label: 'Thickness', value: '6mm' },
      { label: 'Dimensions', value: '183 × 61 cm' },
      { label: 'Weight', value: '1.2 kg' },
    ],
    inStock: true,
  },
  {
    id: 'p8',
    title: 'Vitamin C Brightening Serum',
    price: 55,
    originalPrice: 75,
    rating: 4.7,
    reviewCount: 2109,
    imageUrl: serum,
    icon: 'bottle-tonic-outline',
    iconBg: '#F57F17',
    category: 'beauty',
    badge: 'hot',
    seller: { name: 'GlowUp Beauty', rating: 4.8, totalSales: 18400, verified: true },
    description:
      '15% Vitamin C + Niacinamide brightening serum that visibly reduces dark spots and evens skin tone in 4 weeks. Suitable for all skin types. Dermatologist tested.',
    specs: [
      { label: 'Key Ingredients', value: 'Vit C 15%, Niacinamide 5%' },
      { label: 'Volume', value: '30ml' },
      { label: 'Skin Type', value: 'All skin types' },
      { label: 'Shelf Life', value: '24 months' },
    ],
    inStock: true,
  },
  {
    id: 'p9',
    title: 'Ionic Hair Dryer 2200W',
    price: 75,
    rating: 4.3,
    reviewCount: 456,
    imageUrl: hairDryer,
    icon: 'hair-dryer-outline',
    iconBg: '#BF360C',
    category: 'beauty',
    badge: 'new',
    seller: { name: 'BeautyTools MY', rating: 4.2, totalSales: 3800, verified: false },
    description:
      '2200W professional ionic hair dryer with 3 heat settings and 2 speed modes. Negative ion technology reduces frizz and adds shine. Includes concentrator and diffuser attachments.',
    specs: [
      { label: 'Power', value: '2200W' },
      { label: 'Voltage', value: '220-240V' },
      { label: 'Heat Settings', value: '3 levels' },
      { label: 'Weight', value: '520g' },
    ],
    inStock: true,
  },
  {
    id: 'p10',
    title: 'Bamboo Desk Organiser Set',
    price: 28,
    originalPrice: 38,
    rating: 4.5,
    reviewCount: 334,
    imageUrl: deskOrganiser,
    icon: 'inbox-multiple-outline',
    iconBg: '#5D4037',
    category: 'home',
    badge: 'sale',
    seller: { name: 'HomeCraft MY', rating: 4.6, totalSales: 7200, verified: true },
    description:
      '5-piece bamboo desk organiser set. Includes pen holder, letter tray, paper tray, phone stand, and sticky note holder. Natural sustainable material with clean minimalist design.',
    specs: [
      { label: 'Material', value: 'Natural Bamboo' },
      { label: 'Pieces', value: '5-piece set' },
      { label: 'Finish', value: 'Natural lacquer' },
    ],
    inStock: true,
  },
  {
    id: 'p11',
    title: 'Aromatherapy Diffuser & Oil Set',
    price: 32,
    rating: 4.6,
    reviewCount: 891,
    imageUrl: diffuser,
    icon: 'candle',
    iconBg: '#00838F',
    category: 'home',
    seller: { name: 'ZenSpace MY', rating: 4.7, totalSales: 11000, verified: true },
    description:
      'Ultrasonic 300ml aromatherapy diffuser with 7 LED colour modes and auto shut-off. Includes 6 pure essential oils (Lavender, Eucalyptus, Peppermint, Tea Tree, Lemon, Orange).',
    specs: [
      { label: 'Capacity', value: '300ml' },
      { label: 'Coverage', value: 'Up to 30m²' },
      { label: 'Run Time', value: 'Up to 8 hours' },
      { label: 'Oils Included', value: '6 × 10ml' },
    ],
    inStock: true,
  },
  {
    id: 'p12',
    title: 'The Staircase Year — Melur Tanjang',
    price: 24.9,
    originalPrice: 34.9,
    rating: 4.9,
    reviewCount: 5672,
    imageUrl: paperback,
    icon: 'book-open-page-variant-outline',
    iconBg: '#283593',
    category: 'books',
    badge: 'hot',
    seller: { name: 'BookNook MY', rating: 4.8, totalSales: 34000, verified: true },
    description:
      'The best-seller that everybody passes on. Learn to build good habits one step at a time, and to leave the bad ones behind. Over 3 million copies sold worldwide. Paperback edition.',
    specs: [
      { label: 'Author', value: 'Melur Tanjang' },
      { label: 'Pages', value: '320' },
      { label: 'Format', value: 'Paperback' },
      { label: 'Language', value: 'English' },
    ],
    inStock: true,
  },
];

/** The pill on a product's picture. */
export const BADGES = {
  new: { label: 'NEW', color: '#2E7D32' },
  hot: { label: 'HOT', color: '#C62828' },
  sale: { label: 'SALE', color: '#FF6622' },
} as const;
