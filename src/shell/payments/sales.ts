import { shoppingSale } from '@/features/assisted-shopping/paymentApi';
import { billSale } from '@/features/bills/billsApi';
import { bookingSale } from '@/features/bookings/placingApi';
import { foodSale } from '@/features/checkout/placingApi';
import { parcelSale } from '@/features/express/parcelCheckoutApi';
import type { Sales } from '@/features/payments/useUnfinishedPurchases';
import { topupSale } from '@/features/wallet/topupApi';

/** Everything that the app sells. `payments` does not know the areas that sell it. */
export const sales: Sales = {
  food: foodSale,
  parcel: parcelSale,
  booking: bookingSale,
  assistedShopping: shoppingSale,
  bill: billSale,
  topup: topupSale,
};
