/**
 * Settings of the build. Hosts, keys and ids come from the environment, see `.env.example`. In the browser
 * build, an address that is not set is the page's own origin.
 */
const pageOrigin: string = globalThis.location?.origin ?? '';

export const DEV = process.env.EXPO_PUBLIC_DEV === 'true';
/**
 * Nothing reads this. Of the earlier online banking only parts are left, which no checkout uses:
 * `handleRazorpayPayment`, `createFpxIntent` and the screen "PendingOrder".
 */
export const USE_NEW_FPX_PAYMENT_FLOW = true;
/** Must be "false" in releases, where real money is paid. */
export const GOOGLE_PAY_TEST_ENV = process.env.EXPO_PUBLIC_GOOGLE_PAY_TEST_ENV !== 'false';
export const EVERY_NOTIFICATION_HIDEABLE = true;

/** Shown for a completed application that brought no voucher code of its own. */
export const FALLBACK_VOUCHER_CODE = process.env.EXPO_PUBLIC_FALLBACK_VOUCHER_CODE ?? '';

export const PROD_URL = process.env.EXPO_PUBLIC_PROD_URL || pageOrigin;
export const DEV_URL = process.env.EXPO_PUBLIC_DEV_URL || pageOrigin;
export const FPX_PROD_URL = PROD_URL;
export const FPX_DEV_URL = DEV_URL;

export const IP_LOCATION_URL = process.env.EXPO_PUBLIC_IP_LOCATION_URL || pageOrigin;
export const NOMINATIM_URL = process.env.EXPO_PUBLIC_NOMINATIM_URL || pageOrigin;
export const GOOGLE_MAPS_URL = process.env.EXPO_PUBLIC_GOOGLE_MAPS_URL || pageOrigin;

export const GOOGLE_API_KEY = process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '';
export const ipinfoToken = process.env.EXPO_PUBLIC_IPINFO_TOKEN ?? '';
export const CLIENT_KEY = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '';
export const IOS_CLIENT_KEY = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '';
export const APPLE_MERCHANT_ID = process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID ?? '';

export const SHARE_LINK_HOST = process.env.EXPO_PUBLIC_SHARE_LINK_HOST || 'share.zavito.example';
export const INVITE_LINK_HOST = process.env.EXPO_PUBLIC_INVITE_LINK_HOST || 'invite.zavito.example';

export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? '';
export const ANDROID_PACKAGE = process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'com.zavito.app';
export const STORE_PAGE = {
  ios: `https://apps.apple.com/app/id${APP_STORE_ID}`,
  android: `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`,
};
export const WEB_SITE = process.env.EXPO_PUBLIC_WEB_SITE || pageOrigin;
export const TERMS_PAGE = `${WEB_SITE}/terms`;
export const FAQ_PAGE = process.env.EXPO_PUBLIC_FAQ_PAGE || `${WEB_SITE}/faq`;
