import type { MapPoint, Point } from '@/core/platform/types';

type LedgerSearch = [startDate: string, type: 'all' | 'credit' | 'debit', endDate: string, methodId: number];

type OrderSearch = [] | [status: string] | [status: string, startDate: string | null, endDate: string | null];

/**
 * Keys of the server-state cache. Ids are numbers: an id as text would be another entry.
 * A shorter key reaches every entry that begins with it.
 */
export const cacheKeys = {
  // Maps
  places: (searchText: string) => ['places', searchText] as const,
  nearbyPlaces: (point: MapPoint | null) => ['nearbyPlaces', point] as const,
  // Food discovery
  nearRestaurants: ['nearRestaurants'] as const,
  banners: ['banners'] as const,
  bestResturants: ['bestResturants'] as const,
  foodTags: ['foodTags'] as const,
  nearbyRestaurantsAndMenus: ['nearbyRestaurantsAndMenus'] as const,
  favouriteRestaurants: (userId: number) => ['favouriteRestaurants', userId] as const,
  restDetails: (userId: number, restaurantId: number) => ['restDetails', userId, restaurantId] as const,
  // Restaurants, dishes and vouchers
  restMenu: (restaurantId: number) => ['restMenu', restaurantId] as const,
  restInfo: (restaurantId: number) => ['restInfo', restaurantId] as const,
  restSummary: (restaurantId: number) => ['restSummary', restaurantId] as const,
  restaurantRatings: ['restaurantRatings'] as const,
  menuItem: (menuId: number) => ['menuItem', menuId] as const,
  discounts: ['discounts'] as const,
  voucherDetails: (voucherId: number) => ['voucherDetails', voucherId] as const,
  // Account
  addresses: ['addresses'] as const,
  // Carts and food orders
  localOrders: ['localOrderExist'] as const,
  localOrderExist: (restaurantId: number) => ['localOrderExist', restaurantId] as const,
  cart: (userId: number) => ['cart', userId] as const,
  scheduledDays: (restaurantId: number) => ['scheduledDays', restaurantId] as const,
  distance: (points: object | null) => ['distance', points] as const,
  cartItems: (orderId: number) => ['cartItems', orderId] as const,
  /** Without an id it reaches all orders. */
  orderDetails: (...orderId: [] | [orderId: number]) => ['orderDetails', ...orderId] as const,
  orderStatus: (orderId: number) => ['orderDetails', orderId, 'status'] as const,
  /** Without a search it reaches all of that customer's lists. */
  myOrders: (userId: number, ...search: OrderSearch) => ['myOrders', userId, ...search] as const,
  orderForRating: (orderId: number) => ['orderForRating', orderId] as const,
  /** Without a search it reaches all of that customer's lists. */
  einvoiceRecords: (userId: number, ...search: OrderSearch) =>
    ['einvoiceRecords', userId, ...search] as const,
  /** Without an order it reaches every chat. */
  chatInfo: (...order: [] | [orderId: number, type: 'food' | 'parcel']) => ['chatInfo', ...order] as const,
  /** Without a type it matches both, without an order every chat with a rider. */
  chat: (...order: [] | [orderId: number] | [orderId: number, type: 'food' | 'parcel']) =>
    ['chat', ...order] as const,
  route: (from?: Point, to?: Point) => ['route', from, to] as const,
  // Wallet and rewards
  price: (request: object) => ['price', request] as const,
  wallet: (userId: number) => ['wallet', userId] as const,
  /** Without a search it reaches all of that customer's lists. */
  logs: (userId: number, ...search: [] | LedgerSearch) => ['logs', userId, ...search] as const,
  transactionDetails: (transactionId: number) => ['transactionDetails', transactionId] as const,
  topups: ['topups'] as const,
  fpxBanks: ['fpxBanks'] as const,
  bankPurchase: (sellerOrderNo: string) => ['bankPurchase', sellerOrderNo] as const,
  awaitedPayment: (userId: number, kind: string, subject: object) =>
    ['awaitedPayment', userId, kind, subject] as const,
  rewardHistory: (userId: number, ...type: [] | ['received' | 'spent']) =>
    ['rewardHistory', userId, ...type] as const,
  // Parcels
  parcelVehicles: ['parcelVehicles'] as const,
  /** Without a status it reaches both lists. */
  expressOrders: (userId: number, ...status: [] | ['on-going' | 'history']) =>
    ['expressOrders', userId, ...status] as const,
  /** Without an id it reaches all parcels. */
  parcelDetails: (...parcelId: [] | [number]) => ['parcelDetails', ...parcelId] as const,
  parcelStatus: (parcelId: number) => ['parcelDetails', parcelId, 'status'] as const,
  /** Without a number it reaches every parcel. */
  parcelTrackingDetails: (...trackingNumber: [] | [string]) =>
    ['parcelTrackingDetails', ...trackingNumber] as const,
  // Services
  serviceCategories: ['serviceCategories'] as const,
  subcategories: (categoryId: number) => ['subcategories', categoryId] as const,
  services: ['services'] as const,
  servicesAlgolia: (searchText: string) => ['servicesAlgolia', searchText] as const,
  popularServices: ['popularServices'] as const,
  groupedServicesByCategory: (categoryId: number | undefined) =>
    ['groupedServicesByCategory', categoryId] as const,
  serviceDetails: (serviceId: number) => ['serviceDetails', serviceId] as const,
  providerReviews: (providerId: number, serviceId: number) =>
    ['providerReviews', providerId, serviceId] as const,
  providerDetails: (providerId: number) => ['providerDetails', providerId] as const,
  providerCertifications: (providerId: number) => ['providerCertifications', providerId] as const,
  // Service bookings
  /** Without ids it reaches every chat with a provider. */
  serviceChat: (...ids: [] | [userId: number, providerId: number]) => ['serviceChat', ...ids] as const,
  serviceConversations: ['serviceConversations'] as const,
  unreadConversationsCount: ['unreadConversationsCount'] as const,
  allBookingDetails: ['bookingDetails'] as const,
  bookingDetails: (bookingId: number) => ['bookingDetails', bookingId] as const,
  /** Without a group it reaches all of that customer's lists. */
  bookedServices: (userId: number, ...group: [] | ['pending' | 'ongoing' | 'past']) =>
    ['bookedServices', userId, ...group] as const,
  reportReasons: ['reportReasons'] as const,
  // Services of the operator
  zavitoServices: (search: object) => ['zavitoServices', search] as const,
  zavitoServiceCompanies: ['zavitoServiceCompanies'] as const,
  zavitoServiceDetails: (serviceId: number) => ['zavitoServiceDetails', serviceId] as const,
  // Assisted shopping
  cities: ['cities'] as const,
  shoppingPlatforms: ['shoppingPlatforms'] as const,
  courierProviders: ['courierProviders'] as const,
  warehousesByCity: (cityId: number | null) => ['warehousesByCity', cityId] as const,
  parcelWeightPrices: ['parcelWeightPrices'] as const,
  ruvoTandleOrders: (...status: [] | ['on-going' | 'history']) => ['ruvoTandleOrders', ...status] as const,
  /** Without an id it reaches all orders. */
  ruvoTandleOrderDetails: (...orderId: [] | [number]) => ['ruvoTandleOrderDetails', ...orderId] as const,
  // Bills and top-ups
  billingCountries: ['countries'] as const,
  billingProviders: (type: string, subType: string) => ['providers', type, subType] as const,
  billingAndTopupHistory: (userId: number) => ['billingAndTopupHistory', userId] as const,
  billingAndTopupDetails: (transactionId: number) => ['billingAndTopupDetails', transactionId] as const,
  // Each request for urgent news has a key of its own
  news: (key: number) => ['news', key] as const,
};
