import type {
  RuvoTandleCreateRequest,
  RuvoTandleOrderFilter,
  RuvoTandlePaymentUpdate,
  RuvoTandlePriceRequest,
} from '@/features/assisted-shopping/types';
import { call, done, paged } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { awaitOtherSide } from '../../core/otherSide';
import { refuse } from '../../core/refusals';
import { sell } from '../cardPayments';
import { isKept } from '../files';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import {
  addonPrices,
  cities,
  couriers,
  INSPECTION_PRICE,
  platforms,
  sizePrices,
  warehouses,
} from './lookups';
import {
  afterStep,
  isOngoing,
  offerPayment,
  priceAddons,
  type ShoppingOrder,
  shoppingOrders,
} from './orders';

call('GET /zavito/web/cities', 'guest', () => cities);
call('GET /ruvotandle/shopping/platform/getAll', 'guest', () => ({ records: platforms }));
call('GET /ruvotandle/courier/providers/getAll', 'guest', () => ({ records: couriers }));
call('GET /ruvotandle/parcel/weight/prices', 'guest', () => sizePrices);
call('GET /ruvotandle/addons/prices', 'guest', () => addonPrices);

call<{ cityId: number }>(
  'POST /ruvotandle/warehouse/getAll/byCityId/:limit/:page',
  'guest',
  ({ user, params, body: { cityId } }) =>
    paged(
      warehouses.all(user.id).filter((warehouse) => warehouse.cityId === cityId),
      params,
    ),
);

call<RuvoTandleCreateRequest>('POST /ruvotandle/create', 'customer', ({ user, body }) => {
  const city = cities.find(({ id }) => id === body.cityId) ?? refuse('Please choose a city.');
  const { address, cityId, lat, lng, isEnabled } = warehouses.get(body.warehouseId, user.id);
  const courier = couriers.find(({ id }) => id === body.courierProviderId);
  const platform = platforms.find(({ id }) => id === body.shopingPlatformId);
  if (cityId !== city.id || !isEnabled) refuse('This collection point does not belong to your city.');
  if (!courier?.isEnabled || !platform?.isEnabled) refuse('This shop or courier is not available now.');
  if (!body.trackingId) refuse('Please enter the tracking number.');
  const pictures = [body.orderDetailImageUrl, body.receiptDetailImageUrl, body.productImageUrl];
  const hasInspection = body.zavitoProtectionEnabled;
  if (hasInspection ? !pictures.every((picture) => picture && isKept(picture)) : pictures.some(Boolean)) {
    refuse('Please send the three pictures for the inspection, and only for it.');
  }
  const dateAdded = new Date().toISOString();
  const zavitoProtectionPrice = hasInspection ? INSPECTION_PRICE : 0;
  const order = shoppingOrders.add({
    userId: user.id,
    status: 'pending',
    dateAdded,
    name: courier.name,
    cityName: city.name,
    trackingId: body.trackingId,
    trackingLinkUrl: '/pages/tracking.html',
    pin: String(100000 + Math.floor(Math.random() * 900000)),
    warehouseAddress: address,
    warehouseLat: lat,
    warehouseLng: lng,
    paymentTypeName: 'cod',
    storeServicePrice: 0,
    zavitoProtectionPrice,
    totalPrice: zavitoProtectionPrice,
    orderDetailImageUrl: body.orderDetailImageUrl,
    receiptDetailImageUrl: body.receiptDetailImageUrl,
    productImageUrl: body.productImageUrl,
    timeLogs: [],
    bundleItemIds: [],
  });
  shoppingOrders.change(order.id, afterStep(order, dateAdded));
  awaitOtherSide(shoppingOrders, order);
  return { id: order.id };
});

/** The newest first. */
call<{ status: RuvoTandleOrderFilter }>(
  'POST /ruvotandle/getByUserId/:limit/:page',
  'guest',
  ({ user, params, body: { status } }) => {
    const found = shoppingOrders
      .all(user.id)
      .filter((order) => isOngoing(order) === (status === 'on-going'))
      .sort(newestFirst);
    const { page: pageNo, ...rest } = paged(found, params, toParcel);
    return { ...rest, pageNo };
  },
);

call('GET /ruvotandle/:id', 'customer', ({ user, params }) => {
  const order = shoppingOrders.get(params.id, user.id);
  const bundled = order.bundleItemIds.map((id) => shoppingOrders.get(id, user.id));
  const bundleItems = bundled.map(({ id, name, trackingId, pin, totalPrice }) => ({
    id,
    name,
    trackingId,
    pin,
    totalPrice,
  }));
  return { parcel: toParcel(order), timeLogs: order.timeLogs, bundleItems: JSON.stringify(bundleItems) };
});

const toParcel = ({ userId, timeLogs, bundleItemIds, ...parcel }: ShoppingOrder) => parcel;

call<RuvoTandlePriceRequest>('POST /ruvotandle/calculate/price', 'customer', ({ body }) =>
  priceAddons(body, body.zavitoProtectionEnabled),
);

call<RuvoTandlePaymentUpdate>('POST /ruvotandle/update/:id', 'customer', ({ user, params, body }) => {
  const { id } = sell(user.id, body, 'assistedShopping', offerPayment(Number(params.id), body, user.id));
  return done('Your payment has been confirmed.', { id });
});

sellAtBank<RuvoTandlePaymentUpdate & { orderId: number }>('ruvotandle', ({ orderId, ...update }, userId) =>
  offerPayment(orderId, update, userId),
);
