import type { IconName } from '@/core/ui/Icon';

/** A colour of six digits: screens add two more for a lighter shade. */
export type Colour = `#${string}`;

export type MarketplaceCategory = {
  id: string;
  name: string;
  icon: IconName;
  /** A bundled picture. */
  iconUrl?: number;
  bg: Colour;
};

export type MarketplaceBanner = {
  id: string;
  tag: string;
  title: string;
  subtitle: string;
  gradient: readonly [Colour, Colour];
  icon: IconName;
};

export type MarketplaceSeller = { name: string; rating: number; totalSales: number; verified: boolean };

export type MarketplaceSpec = { label: string; value: string };

export type MarketplaceProduct = {
  id: string;
  title: string;
  price: number;
  /** Before the discount. */
  originalPrice?: number;
  rating: number;
  reviewCount: number;
  /** A bundled picture; without one, `icon` is drawn. */
  imageUrl?: number;
  icon: IconName;
  iconBg: Colour;
  category: string;
  badge?: 'sale' | 'hot' | 'new';
  seller: MarketplaceSeller;
  description: string;
  specs?: MarketplaceSpec[];
  inStock: boolean;
};

export type MarketplaceCartLine = {
  id: string;
  title: string;
  seller: string;
  sellerVerified: boolean;
  icon: IconName;
  iconBg: Colour;
  price: number;
  qty: number;
};

export type MarketplaceCheckoutItem = Pick<MarketplaceCartLine, 'id' | 'title' | 'price' | 'qty' | 'seller'>;

export type MarketplaceCheckoutParams = {
  items: MarketplaceCheckoutItem[];
  subtotal: number;
  delivery: number;
  discount: number;
  total: number;
};

export type MarketplaceOrderStatus = 'active' | 'completed' | 'cancelled';

export type MarketplaceOrderItem = {
  title: string;
  icon: IconName;
  iconBg: Colour;
  qty: number;
  /** Of the whole line. */
  price: number;
};

export type MarketplaceOrder = {
  id: string;
  date: string;
  status: MarketplaceOrderStatus;
  statusLabel: string;
  trackingCode?: string;
  estimatedDelivery?: string;
  /** The step reached, as a position in `DELIVERY_STEPS`. */
  deliveryStep?: number;
  cancelReason?: string;
  items: [MarketplaceOrderItem, ...MarketplaceOrderItem[]];
  total: number;
};
