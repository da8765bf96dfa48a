import type { ReactElement, ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** Types that the phone and the browser half of each facility share. */

export type TextStore = {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};

export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export type AppStateName = 'active' | 'inactive' | 'background';

export type AlertButton = { text: string; style?: 'default' | 'cancel'; onPress?(): void };

/** 'gallery' is for choosing photos, 'addToGallery' for saving some there. */
export type PermissionName =
  | 'camera'
  | 'gallery'
  | 'addToGallery'
  | 'writeStorage'
  | 'fineLocation'
  | 'coarseLocation'
  | 'notifications';

/** After 'denied' the app may ask again, after 'blocked' only the settings help. */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Fix = {
  latitude: number;
  longitude: number;
  accuracy: number;
  altitude: number | null;
  heading: number | null;
  speed: number | null;
  timestamp: number;
};

/** 1: refused, 2: unavailable, 3: timed out. */
export type PositionError = { code: 1 | 2 | 3; message: string };

export type PositionOptions = { highAccuracy: boolean; timeoutMs: number };

export type PushMessage = { data?: Record<string, string> };

export type Identity = { id: string; email: string | null; name: string | null; token: string | null };

export type ShareContent = {
  title: string;
  message: string;
  subject?: string;
  file?: { uri: string; type: string; name: string };
};

export type ReviewStore = { appStoreId: string; androidPackage: string; fallbackPage: string };

export type RefreshControlProps = { refreshing: boolean; onRefresh(): void };

/** A place as the phone's maps and position have it. */
export type Point = { latitude: number; longitude: number };

/** A place as the backend and the map services have it. */
export type MapPoint = { lat: number; lng: number };

export type Region = Point & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  moveTo(region: Region, ms: number): void;
  fitTo(points: Point[], padding: { top: number; right: number; bottom: number; left: number }): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /**
   * The map moves whenever this object changes, even to equal numbers: keep it in state instead of writing it
   * inline.
   */
  region: Region;
  /** Called again when the page comes back on Android, where a covered one has no map. */
  onReady?(): void;
  /** Called when a move begins, also one of the app's own. */
  onMove?(): void;
  /** Called after every move, also the app's own. Ignore calls before `onReady`. */
  onSettled?(region: Region): void;
  showsUser?: boolean;
  locked?: boolean;
  rotates?: boolean;
  children?: ReactNode;
};

export type MapMarkerProps = {
  at: Point;
  image?: ImageSourcePropType;
  size?: [width: number, height: number];
  /**
   * The point of the marker that sits on `at`, as a fraction of its size: [0.5, 1] is the middle of the
   * bottom.
   */
  anchor?: [x: number, y: number];
  /** How long the marker glides to each new `at`. */
  glideMs?: number;
  /** What the children look like. Change it whenever they do, or phones may show them as they were. */
  look?: string | boolean;
  /** No other marker covers it. */
  isInFront?: boolean;
  onPress?(): void;
  testID?: string;
  children?: ReactNode;
};

export type MapLineProps = { points: Point[]; color: string; width: number };

export type PaymentFailure = { cancelled: boolean; message: string };

export type CardSheet = { clientSecret: string; customerId?: string; merchantName: string };

export type PlatformPayOptions =
  | { kind: 'google'; testEnv: boolean; merchantName: string; countryCode: 'MY'; currencyCode: 'MYR' }
  | {
      kind: 'apple';
      label: string;
      amount: string;
      asksForPhone: boolean;
      countryCode: 'MY';
      currencyCode: 'MYR';
    };

export type PaymentsProviderProps = { publishableKey?: string; merchantId: string; children: ReactElement };

export type WebPageHandle = { run(script: string): void };

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  /** Pass either a web address or, as `html`, the page itself. */
  url?: string;
  html?: string;
  scripts?: boolean;
  /** Keeps the text at its size when the user has set larger letters for the phone. */
  fixedText?: boolean;
  /** For pages that must not be loaded again, such as a payment. When the system ends one, that is an error. */
  loadsOnce?: boolean;
  /** Asked before each navigation. */
  shouldLoad?(url: string): boolean;
  onLoadStart?(url: string): void;
  onLoadEnd?(url: string): void;
  onError?(): void;
  /** `pageUrl` comes from the web view, so the page cannot fake it. */
  onMessage?(text: string, pageUrl: string): void;
};

export type PickedFile = { uri: string; name: string; size: number; type: string };

/** A file on the device. Without `name` and `type`, both are derived from its address when it is uploaded. */
export type LocalFile = { uri: string; name?: string; type?: string };

export type UploadFile = { uri: string; name: string; type: string };

export type PdfPage = { html: string; fileName: string; width: number; height: number; margin: number };

export type OverlayWindowProps = {
  /** Name for screen readers. */
  label: string;
  fades: boolean;
  /** Called by the back button. Whatever is below never gets the press. */
  onBack?(): void;
  children: ReactNode;
};
