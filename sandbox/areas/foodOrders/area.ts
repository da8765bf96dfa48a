import { roundToSen } from '@/core/utils/money';
import type { LocalOrder, LocalOrderUpdate } from '@/features/restaurant/types';
import { userRecord } from '../../core/accounts';
import { call, paged } from '../../core/calls';
import { refuse } from '../../core/refusals';
import { openState, restaurants } from '../restaurants/restaurants';
import { addToCart, cartAt, changeLines, getCart } from './carts';
import { toMenuLine } from './lines';
import { cartsOf, type FoodOrder, orders } from './orders';
import { type Basket, countFittingVouchers, priceFood } from './prices';

call('GET /orders/checkLocalOrdeExist/:restaurantId', 'guest', ({ user, params }) => {
  const cart = cartAt(Number(params.restaurantId), user.id);
  if (!cart) return null;
  const itemsCount = cart.lines.reduce((sum, { quantity }) => sum + quantity, 0);
  return { id: cart.id, itemsCount, totalPayable: cart.totalPayable };
});

call<LocalOrder>('POST /orders/add', 'customer', ({ user, body: { status, restaurantId, menuData } }) => {
  if (status !== 'local') refuse('This order could not be placed.');
  return { id: addToCart(restaurantId, user.id, menuData).id };
});

call<LocalOrderUpdate>(
  'POST /orders/update/local/menudata/:orderId',
  'customer',
  ({ user, params, body: { action, orderMenuId, menuItem } }) => {
    const cart = getCart(params.orderId, user.id);
    if (action === 'menu_added' && menuItem) {
      addToCart(cart.restaurantId, user.id, [menuItem]);
      return;
    }
    if (!cart.lines.some(({ id }) => id === orderMenuId)) refuse('This dish is no longer in your cart.');
    const isKept = action === 'menu_update' && menuItem?.quantity;
    changeLines(
      cart,
      isKept
        ? cart.lines.map((line) => (line.id === orderMenuId ? { ...menuItem, id: line.id } : line))
        : cart.lines.filter(({ id }) => id !== orderMenuId),
    );
  },
);

call('GET /orders/getCartMenuItems/:orderId', 'customer', ({ user, params }) =>
  getCart(params.orderId, user.id).lines.map((line) => toMenuLine(line, user.id)),
);

call('POST /orders/getCartByCustomerId/:limit/:page', 'guest', ({ user, params }) =>
  paged(cartsOf(user.id).reverse(), params, ({ id, restaurantId, lines }) => {
    const { name: restaurantName, address, isOpen } = restaurants.get(restaurantId, user.id);
    const menuItems = lines.map((line) => {
      const { menuName, menuImageURL, quantity, commissionedPrice } = toMenuLine(line, user.id);
      return { id: line.id, name: menuName, imgURL: menuImageURL, quantity, commissionedPrice };
    });
    return { id, restaurantId, restaurantName, address, isOpen, menuItems: JSON.stringify(menuItems) };
  }),
);

call('POST /orders/clearCartByCustomerId', 'customer', ({ user }) => {
  for (const { id } of cartsOf(user.id)) orders.remove(id);
  return { basketCount: userRecord(user.id).basketCount };
});

call('DELETE /orders/delete/:orderId', 'customer', ({ user, params }) =>
  orders.remove(getCart(params.orderId, user.id).id),
);

call<Basket & { orderId: number | null }>(
  'POST /orders/calculateAllPrices',
  'guest',
  ({ user, body: { orderId, ...basket } }) => {
    const cart = orderId ? getCart(orderId, user.id) : undefined;
    if (cart && cart.restaurantId !== basket.restaurantId) refuse('This cart is from another restaurant.');
    const price = priceFood(basket, user.id);
    if (cart) orders.change(cart.id, price);
    return price;
  },
);

call('GET /orders/getOrderByOrderId/:orderId', 'customer', ({ user, params }) =>
  toReply(orders.get(params.orderId, user.id)),
);

function toReply({ userId, restaurantId, lines, deletedLines, ...order }: FoodOrder) {
  const restaurant = restaurants.get(restaurantId, userId);
  const { id, name, address, lat, lng, rudStatusRestaurantClose } = restaurant;
  const { isOpen, closureType, formattedOpeningTime } = openState(restaurant);
  const customer = userRecord(userId);
  const charges = roundToSen(order.totalPayable + order.maxDiscountPrice + order.priceByRedeemedPoints);
  return {
    ...order,
    discounts: countFittingVouchers(restaurantId, charges, userId),
    restaurantInfo: {
      id,
      name,
      address,
      lat,
      lng,
      isOpen,
      closureType,
      formattedOpeningTime,
      rudStatusRestaurantClose,
    },
    userInfo: {
      name: customer.name,
      phoneNumber: customer.phoneNumber,
      profileUrl: customer.profileUrl,
      address: customer.address,
      lat: customer.lat,
      lng: customer.lng,
    },
    menuData: lines.map((line) => toMenuLine(line, userId)),
    deletedMenuData: deletedLines.map((line) => {
      const removed = toMenuLine(line, userId);
      return { ...removed, price: removed.commissionedPrice };
    }),
  };
}
