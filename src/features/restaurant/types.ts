/** A restaurant on its own page. The fields about its closure mean the same as in `RestaurantSummary`. */
export type RestaurantProfile = {
  name: string;
  profileUrl: string | null;
  isOpen: number;
  closureType: string | null;
  /** Ready to show. The exact value "Temporarily closed" marks a closure without a time. */
  formattedOpeningTime: string | null;
  isFavorite: number;
  fvrtId: number | null;
  avgRating: number;
  totalRating: number;
};

export type RestaurantMenuCategory = {
  /** "recommended" is added by the app. */
  categoryId: number | 'recommended';
  categoryName: string;
  data?: RestaurantMenuItem[] | null;
};

/** Dishes from the menu have `menuId`, those from the search `id`. */
export type RestaurantMenuItem = {
  menuId?: number | null;
  id?: number | null;
  name: string;
  /** The description has one of three names and may contain HTML. */
  description?: string | null;
  menuDescription?: string | null;
  desc?: string | null;
  imgURL?: string | null;
  soldCount: number;
  minMenuCommissionPrice: number;
  /** JSON text of a list of `MenuTag`. */
  ratingTags?: string | null;
};

export type MenuTag = { name: string; icon: string; count: number };

export type MenuItemDetail = {
  name: string;
  image: string;
  description: string;
  /** The restaurant's price; the customer pays at least `minCommissionedPrice`. */
  price: number;
  minCommissionedPrice: number;
  soldCount: number;
  restaurantId: number;
  /** Absent while the stock is unlimited; null counts as 0. */
  remainingQuantity?: number | null;
  /** Preselected when a line of the cart is edited. */
  cancelResolutionId?: number | null;
  /** A list, or that list as JSON text. */
  menuTags?: MenuTag[] | string | null;
  options: MenuOptionGroup[];
  addons: MenuAddon[];
};

export type MenuOptionGroup = {
  id: number;
  title: string;
  isRequired: number;
  /** How many choices a required group needs. */
  requiredQuantity?: number | string | null;
  optionDetails: MenuOptionDetail[];
};

/** `price` is the restaurant's, `commissionedPrice` the customer's. */
type MenuOptionDetail = { id: number; name: string; price: number; commissionedPrice: number };

export type MenuAddon = { id: number; name: string; commissionedPrice: number };

export type RestaurantAboutInfo = {
  restInf: { address: string; lat: number; lng: number };
  records: OpeningHoursDay[];
};

type OpeningHoursDay = {
  id: number;
  dayOfWeek: string;
  /** Time of day, as in "09:00:00". */
  openingTime: string;
  closingTime: string;
  isClosed: number;
  isCurrentDay: number;
};

export type RestaurantRatingSummary = {
  average_rating: number;
  total_ratings: number;
  withImages: number;
  one: number;
  two: number;
  three: number;
  four: number;
  five: number;
};

export type RestaurantReview = {
  id: number;
  name: string;
  rating: number;
  /** Ready to show. */
  formatedDate: string;
  review: string | null;
  merchantReply: string | null;
  /** JSON texts of lists: tags {`icon`, `name`}, addresses of photos, `ReviewedMenuItem`s. */
  ratingTags: string | null;
  images: string | null;
  menus: string | null;
};

export type ReviewedMenuItem = {
  menuId?: number | null;
  id?: number | null;
  menuName: string;
  menuImage: string | null;
  soldCount: number;
  commissionedPrice: number;
};

export type VoucherDetailsData = {
  discount: { profileUrl: string | null; expireDate: string; title: string };
  terms: { id: number; termText: string }[];
};

/** A new cart, as sent with its first dish. */
export type LocalOrder = {
  status: 'local';
  menuData: LocalOrderMenuItem[];
  restaurantId: number;
  userId: number;
};

/** A line of a cart or an order, as the app sends it. */
export type LocalOrderMenuItem = {
  menuId: number;
  quantity: number;
  /** What to do when the dish has run out: one of the settings' `orderResolutionOptions`. */
  cancelResolutionId: number;
  instructionText: string;
  menuOptionDetailIdz: number[];
  addonsIdz: number[];
};

/** A line of a cart or an order, as the backend shows it. */
export type OrderMenuLine = {
  id: number;
  menuId: number;
  menuName: string;
  menuImageURL: string;
  /** The chosen options, ready to show. */
  optionsName: string;
  menuOptions?: { menuOptionDetailId: number }[] | null;
  addons?: { addonId: number; name: string }[] | null;
  quantity: number;
  /** Price of the whole line. */
  commissionedPrice: number;
  /** Only in lines that were removed. */
  price?: number | null;
  /** Anything but 1: the dish can no longer be ordered. */
  menuisActive: number;
  /** Absent while the stock is unlimited; 0 when the dish has run out; null while nobody knows. */
  remainingQuantity?: number | null;
  cancelResolutionId: number;
  instructionText: string;
};

export type LocalOrderAction = 'menu_added' | 'menu_update' | 'menu_remove';

export type LocalOrderUpdate = {
  action: LocalOrderAction;
  restaurantId: number;
  userId: number;
  /** The cart. */
  orderId: number;
  /** The line; a new one has none yet. */
  orderMenuId?: number;
  /** Null removes the line, and so does a quantity of 0. */
  menuItem: LocalOrderMenuItem | null;
};
