import {
  refreshBills,
  refreshOrder,
  refreshParcelLists,
  refreshPendingBookings,
  refreshShoppingOrder,
} from '@/core/api/refresh';
import { confirmRuvoTandlePayment } from '@/features/assisted-shopping/paymentApi';
import type { RuvoTandlePaymentUpdate } from '@/features/assisted-shopping/types';
import { billingAndTopupPayment } from '@/features/bills/billsApi';
import type { BillingPaymentRequest } from '@/features/bills/types';
import { type BookingPurchase, createServiceBooking, findSameVisits } from '@/features/bookings/placingApi';
import { markAsBooked } from '@/features/bookings/providerChatApi';
import { placeOrder } from '@/features/checkout/placingApi';
import type { FoodPurchase } from '@/features/checkout/types';
import { type ParcelPurchase, placeOnDemandParcelOrder } from '@/features/express/parcelCheckoutApi';
import { orderPlaced } from '@/features/restaurant/localOrderApi';
import { createTransaction } from '@/features/wallet/topupApi';
import type { Shops } from '@/features/wallet/useUnfinishedPurchases';

type ShoppingPurchase = { orderId: number; body: RuvoTandlePaymentUpdate };

/** Everything that the app sells. The wallet itself knows no shops. */
export const shops: Shops = {
  food: {
    request: placeOrder,
    onBought({ body }: FoodPurchase) {
      orderPlaced(body.restaurantId, { wasCart: body.orderId !== null });
      if (body.orderId) refreshOrder(body.orderId, body.userId);
    },
  },
  parcel: {
    request: placeOnDemandParcelOrder,
    onBought: ({ body }: ParcelPurchase) => refreshParcelLists(body.userId),
  },
  booking: {
    request: createServiceBooking,
    search: { list: findSameVisits },
    async onBought({ body, offer }: BookingPurchase) {
      refreshPendingBookings(body.userId);
      if (offer) await markAsBooked(offer, body.userId);
    },
  },
  assistedShopping: {
    request: ({ orderId, body }: ShoppingPurchase) => confirmRuvoTandlePayment(orderId, body),
    onBought: ({ orderId }) => refreshShoppingOrder(orderId),
  },
  bill: {
    request: ({ body }: { body: BillingPaymentRequest }) => billingAndTopupPayment(body),
    onBought: ({ body }: { body: BillingPaymentRequest }) => refreshBills(body.userId),
  },
  topup: { request: createTransaction },
};
