import type { FoodOrderPayload } from '@/features/checkout/types';
import type { LocalOrder, LocalOrderUpdate } from '@/features/restaurant/types';
import { userRecord } from '../../core/accounts';
import { call, paged } from '../../core/calls';
import { refuse } from '../../core/refusals';
import { restaurants } from '../restaurants/restaurants';
import { addToCart, cartAt, changeLines, getCart } from './carts';
import { toMenuLine } from './lines';
import './orderDetails';
import './orderLists';
import { cartsOf, orders } from './orders';
import { placeAgain, placeOrder } from './placing';
import { type Basket, priceFood } from './prices';
import './ratings';
import './walletDetails';

call('GET /orders/checkLocalOrdeExist/:restaurantId', 'guest', ({ user, params }) => {
  const cart = cartAt(Number(params.restaurantId), user.id);
  if (!cart) return null;
  const itemsCount = cart.lines.reduce((sum, { quantity }) => sum + quantity, 0);
  return { id: cart.id, itemsCount, totalPayable: cart.totalPayable };
});

/** Creates a cart, or places an earlier order again. */
call<LocalOrder | FoodOrderPayload>('POST /orders/add', 'customer', ({ user, body }) => {
  const { id } =
    body.status === 'local'
      ? addToCart(body.restaurantId, user.id, body.menuData)
      : placeOrder({ ...body, orderId: null }, user.id);
  return { id };
});

call<FoodOrderPayload>('POST /orders/place/order/:orderId', 'customer', ({ user, params, body }) => {
  const orderId = Number(params.orderId);
  const order = orders.find(orderId);
  if (order?.userId === user.id && order.status !== 'local') return placeAgain(orderId, body, user.id);
  return { id: placeOrder({ ...body, orderId }, user.id).id };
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
    const cart = orderId ? getCart(orderId, user.id, basket.restaurantId) : undefined;
    const price = priceFood(basket, user.id);
    if (cart) orders.change(cart.id, price);
    return price;
  },
);
