import type { NavigationState } from '@react-navigation/native';
import type { ViewProps } from 'react-native';
import { act, create } from 'react-test-renderer';
import { api, fpxApi } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { storage } from '@/core/platform/storage';
import { identityOf, setCheckoutDetails, startCheckout } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { WALLET_ID } from '@/core/utils/paymentMethods';
import { fetchRuvoTandleOrders } from '@/features/assisted-shopping/ordersApi';
import type { AuthStackRoutes } from '@/features/auth/authStackRoutes';
import { fetchBookedServices } from '@/features/bookings/bookingsApi';
import { toFoodPrice } from '@/features/checkout/foodBasket';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import { fetchExpressOrders } from '@/features/express/parcelOrdersApi';
import { MARKETPLACE_PRODUCTS } from '@/features/marketplace/tables/catalogue';
import { ORDERS } from '@/features/marketplace/tables/orders';
import { fetchCustomerOrders } from '@/features/orders/ordersApi';
import { textOfLines } from '@/features/restaurant/cartLines';
import { checkLocalOrderExist } from '@/features/restaurant/localOrderApi';
import { serviceDetailsQuery } from '@/features/services/servicesApi';
import { fetchTransactionLogs } from '@/features/wallet/transactionsApi';
import { App } from '@/shell/App';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { type RootRoutes, rootScreens } from '@/shell/navigation/rootRoutes';
import type { ServicesStackRoutes } from '@/shell/navigation/servicesRoutes';
import { startSandbox } from '../sandbox/server';

type AllRoutes = RootRoutes & AuthStackRoutes & ServicesStackRoutes;
type Node = string | { type: string; props: ViewProps; children: Node[] | null };

const bankPayment = {
  sellerOrderNo: '1',
  amount: 12.5,
  buyerName: 'Ben',
  buyerEmail: 'ben@example.com',
  productDesc: 'Wallet Top-up',
  callbackRoute: 'FpxPaymentReceipt',
  confirmParams: { orderType: 'credit' },
} as const;

const billingProduct = {
  providerName: 'Sun Mobile',
  convenienceFee: 0.5,
  source: { isGameTopup: false, providerCode: 'CR1' },
  info: {
    code: 'CR1',
    name: 'Sun Mobile',
    img_src: '',
    status: 'AVAILABLE',
    validator: { min_length: 10, max_length: 11, min_amount: 5, max_amount: 50 },
    denomination_options: [{ amount: 5 }],
  },
};

/** Parameters of the screens that need some. */
const params: { [Name in keyof AllRoutes]?: AllRoutes[Name] } = {
  CategoryDetails: { id: 1, name: 'Plumbing' },
  DynamicPreCheckout: { draft: 1, serviceId: 1 },
  FpxBankSelection: bankPayment,
  FpxPaymentReceipt: {
    fpxResult: { amount: 12.5, transactionStatus: 'Successful' },
    confirmParams: { orderType: 'credit' },
  },
  FpxPaymentWebView: { ...bankPayment, buyerBankId: 'SRB0101' },
  GameTopup: billingProduct,
  MarketplaceOrderDetail: { order: ORDERS[0] },
  MarketplaceProductDetail: { product: MARKETPLACE_PRODUCTS[0] },
  MenuItemDetails: { id: 4201 },
  MobileCredit: billingProduct,
  MobileData: billingProduct,
  OTPVerification: { phoneNumber: '+60123456789' },
  PhoneLoginOTPVerification: { phoneNumber: '+60123456789' },
  PhoneBillOrder: billingProduct,
  PreCheckout: { draft: 2, serviceId: 1, providerId: 31, pricePlanId: 11 },
  ResetPassword: { phoneNumber: '+60123456789', otpCode: '1234' },
  Restaurant: { id: 42 },
  RestaurantDetails: { id: 42 },
  RestaurantInfo: { id: 42 },
  ServiceCheckout: { draft: 2 },
  ServicePickAddress: { draft: 2 },
  ServiceChat: { receiverId: 31, receiverName: 'Rajan Plumbing' },
  ServiceDetails: { id: 1, name: 'Leaking tap plumbing' },
  ServiceStore: { providerId: 31, providername: 'Rajan Plumbing' },
  UtilityBillOrder: billingProduct,
  VoucherDetails: { id: 3 },
  ZavitoServiceDetails: { id: 1, name: 'Smart home' },
};

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let app: ReturnType<typeof create>;
const complaints = jest.spyOn(console, 'error');

beforeAll(async () => {
  sandbox = await startSandbox();
  api.defaults.baseURL = fpxApi.defaults.baseURL = `${sandbox.url}/v1`;
  // Phones send this type even without a body.
  api.defaults.headers.post['Content-Type'] = 'application/json';
  const { data: user } = await api.post(
    `${sandbox.url}/__sandbox/customers`,
    { like: 8, walletBalance: 20 },
    { anyStatus: true },
  );
  await storage.setValue('isFirstLaunch', false);
  await storage.setValue('appCountryCode', 'MY');
  await storage.setValue('token', user['auth-token']);
  await storage.setValue('user', user);
  const cart = await checkLocalOrderExist(42);
  if (cart) {
    params.ConfirmOrder = params.ConfirmOrderV2 = { id: cart.id };
    params.OrderRating = params.Einvoice = { orderId: cart.id };
    params.TrackOrder = { id: cart.id };
    params.MyCart = { orderId: cart.id, restaurantId: 42 };
    const order = await fetchOrderDetails(cart.id);
    if (order) {
      const { restaurantInfo, menuData: menuItems = [] } = order;
      const orderDetails = { ...toFoodPrice(order), menuItems };
      // Another id than the cart's, whose confirmation is drawn too and would close this screen. Without a cart of
      // its own, only an order placed once more stays open.
      const id = cart.id + 1;
      params.FoodCheckout = { id, reOrder: true, restaurantInfo, orderDetails };
      const again = identityOf(id, true);
      store.dispatch(startCheckout(again));
      store.dispatch(setCheckoutDetails({ order: again, confirmedDishes: textOfLines(menuItems) }));
    }
  }
  const ongoing = { orderStatus: 'active_with_parcel', startDate: null, endDate: null } as const;
  const orders = await fetchCustomerOrders({ customerId: user.id, ...ongoing }, 1);
  const order = orders.data?.records.find(({ status }) => status === 'rider_picked');
  if (order) {
    params.OrderDetails = { id: order.id };
    params.OrderChat = { orderId: order.id };
  }
  const bookings = await fetchBookedServices({ user_id: user.id, bookingType: 'ongoing' }, 1);
  const booking = bookings.data?.records.at(0);
  if (booking) {
    params.BookingDetails = { item: booking };
    params.ProviderRating = params.Report = { booking };
  }
  const parcel = (await fetchExpressOrders('on-going', 1)).data?.records[0];
  if (parcel) {
    params.OnDemandParcelDetails = { id: parcel.id };
    params.LiveTracking = { id: parcel.trackingNumber };
  }
  const purchase = (await fetchRuvoTandleOrders('on-going')).data?.records[0];
  if (purchase) {
    params.RuvoTandleOrderDetails = { id: purchase.id };
    params.RuvoTandleHelpStorePayment = { parcelId: purchase.id };
  }
  const anyTransaction = {
    user_id: user.id,
    start_date: '2000-01-01',
    end_date: '2100-01-01',
    payment_method_id: WALLET_ID,
    transaction_type: 'all',
  } as const;
  const transaction = (await fetchTransactionLogs(anyTransaction, 1)).data?.records[0];
  if (transaction) params.TransactionDetails = { id: transaction.id };
  const service = await queryClient.fetchQuery(serviceDetailsQuery(1));
  if (service) params.ServiceAllReviews = { service };
  await act(async () => {
    app = create(<App />);
  });
  while (!navigationRef.isReady()) await pause(50);
});

afterAll(async () => {
  // Without an app, the sandbox must close all the same, or the run would never end.
  await act(async () => app?.unmount());
  queryClient.clear();
  await sandbox.close();
});

test.each(Object.keys(rootScreens) as (keyof RootRoutes)[])('%s', (name) => draw([name]));

/** Draws a screen and, when it is a navigator, all of its screens. */
async function draw(path: string[]): Promise<void> {
  complaints.mockClear();
  const [name, ...inner] = path;
  const routes = [{ name, params: paramsOf(name, inner) }];
  await act(async () => navigationRef.resetRoot({ index: 0, routes }));
  do {
    await pause(100);
    expect(unheard(app.toJSON())).toEqual([]);
  } while (queryClient.isFetching() > 0);

  expect(complaints).not.toHaveBeenCalled();
  expect(looseTexts(app.toJSON())).toEqual([]);
  expect(textsIn(app.toJSON())).not.toContain('Something Went Wrong');

  let state = navigationRef.getRootState() as NavigationState | undefined;
  for (const _ of path) state = state?.routes[state.index].state as NavigationState | undefined;
  for (const screen of state?.routeNames ?? []) await draw([...path, screen]);
}

function paramsOf(name: string, [screen, ...inner]: string[]): object | undefined {
  return screen ? { screen, params: paramsOf(screen, inner) } : params[name as keyof AllRoutes];
}

function pause(ms: number): Promise<void> {
  return act(() => new Promise((resolve) => setTimeout(resolve, ms)));
}

function textsIn(node: Node | Node[] | null): string[] {
  if (Array.isArray(node)) return node.flatMap(textsIn);
  return typeof node === 'string' ? [node] : node ? textsIn(node.children) : [];
}

/** On phones, a text outside a text component crashes the app. */
function looseTexts(node: Node | Node[] | null, parent = ''): string[] {
  if (Array.isArray(node)) return node.flatMap((child) => looseTexts(child, parent));
  if (typeof node === 'string') return parent === 'Text' ? [] : [node];
  return node ? looseTexts(node.children, node.type) : [];
}

/** What is read by itself, unless the view around it is read as one: then iPhones never get there. */
const BUTTON = '(button)';

/** Texts that a label replaces for screen readers, labels and buttons that iPhones skip, and buttons without a name. */
function unheard(node: Node | Node[] | null): string[] {
  if (Array.isArray(node)) return node.flatMap(unheard);
  if (!node || typeof node === 'string' || isHidden(node)) return [];
  const inside = unheard(node.children);
  if (node.type !== 'View') return inside;
  const { accessible } = node.props;
  const label = labelOf(node);
  const parts = (node.children ?? []).flatMap(partsIn);
  if (accessible && parts.includes(BUTTON)) return [`unreachable in "${label ?? textsIn(node)}"`, ...inside];
  if (!label) return accessible && parts.length === 0 ? ['nameless', ...inside] : inside;
  if (!accessible && parts.length === 0) return [`skipped: ${label}`, ...inside];
  const replaced = parts.filter((text) => text !== BUTTON && !label.includes(text));
  return [...replaced.map((text) => `"${label}" in place of "${text}"`), ...inside];
}

/** What is read with the view around it. */
function partsIn(node: Node): string[] {
  if (typeof node === 'string') return [node];
  if (isHidden(node)) return [];
  if (node.props.accessible) return [BUTTON];
  const label = labelOf(node);
  if (label) return [label];
  const parts = (node.children ?? []).flatMap(partsIn);
  return node.type === 'Text' ? [parts.join('')] : parts;
}

type Drawn = Exclude<Node, string>;

const labelOf = ({ props }: Drawn) => props['aria-label'] ?? props.accessibilityLabel;
const isHidden = ({ props }: Drawn) => props['aria-hidden'] || props.accessibilityElementsHidden;
