import { shoppingSale } from '@/features/assisted-shopping/paymentApi';
import { billSale } from '@/features/bills/billsApi';
import { bookingSale } from '@/features/bookings/placingApi';
import { foodSale } from '@/features/checkout/placingApi';
import { parcelSale } from '@/features/express/parcelCheckoutApi';
import { topupSale } from '@/features/wallet/topupApi';
import type { Sales } from '@/features/wallet/useUnfinishedPurchases';

/** Everything that the app sells. The wallet itself does not know the other areas. */
export const sales: Sales = {
  food: foodSale,
  parcel: parcelSale,
  booking: bookingSale,
  assistedShopping: shoppingSale,
  bill: billSale,
  topup: topupSale,
};
