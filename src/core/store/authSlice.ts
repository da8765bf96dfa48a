import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MapPoint } from '@/core/platform/types';
import { isSamePlace } from '@/core/utils/points';
import type { Announcement, User, UserSettings } from './records';

export type NotificationPermissionStatus = 'unknown' | 'granted' | 'denied' | 'unavailable';

/** Where things are delivered to, and where "nearby" is. */
type DeliveryLocation = {
  lat: number | null;
  lng: number | null;
  /** Its address, shown in the headers. */
  tempLocation: string;
};

type AuthState = DeliveryLocation & {
  user: User | null;
  /** How new the fields of the user are, so that a late reply does not bring an old value back. */
  asOf: { [Name in keyof User]?: number };
  isAuthenticated: boolean;
  settings: UserSettings | null;
  /** The phone's position is still to become the location. `useFollowPosition` sees to it. */
  followsPosition: boolean;
  /** When the phone's position became the location by itself. Null for one that was chosen. */
  locatedAt: number | null;
  /** Rises when another location is chosen, or this one deleted, but not when the phone has moved on. */
  locationVersion: number;
  appCountryCode: string | null;
  notifications: Announcement[] | null;
  notificationPermissionStatus: NotificationPermissionStatus;
  blockedReason: string;
  whatsNew: string;
  lastOrderRating: number | null;
};

const nowhere = { lat: null, lng: null, tempLocation: 'Select Location', locatedAt: null };

const initialState: AuthState = {
  user: null,
  asOf: {},
  isAuthenticated: false,
  settings: null,
  ...nowhere,
  followsPosition: true,
  locationVersion: 1,
  appCountryCode: null,
  notifications: null,
  notificationPermissionStatus: 'unknown',
  blockedReason: '',
  whatsNew: '',
  lastOrderRating: null,
};

type Dated<Payload> = PayloadAction<Payload, string, { asOf: number }>;

/** For fields of a reply, `asOf` is when it was asked for (`performance.now`). All other changes are from now. */
const dated = <Payload>(payload: Payload, asOf = performance.now()) => ({ payload, meta: { asOf } });

/** Leaves out what something newer has changed. */
function changeFields(
  { user, asOf }: AuthState,
  fields: Partial<User>,
  { meta }: Pick<Dated<unknown>, 'meta'>,
) {
  if (!user) return;
  const names = Object.keys(fields) as (keyof User)[];
  for (const name of names.filter((name) => meta.asOf >= (asOf[name] ?? 0))) {
    Object.assign(user, { [name]: fields[name] });
    asOf[name] = meta.asOf;
  }
}

/** An action that changes figures of the user. Those not given stay as they are. */
const figures = <Name extends keyof User>() => ({
  prepare: dated<{ [Figure in Name]?: number | null }>,
  reducer(state: AuthState, action: Dated<{ [Figure in Name]?: number | null }>) {
    const given = Object.entries(action.payload).filter(([, figure]) => (figure ?? null) !== null);
    changeFields(state, Object.fromEntries(given), action);
  },
});

type Counter = 'basketCount' | 'onGoingOrdersCount';

const counting = (counter: Counter, direction: 1 | -1) => ({
  prepare: (change?: number) => dated(change),
  reducer(state: AuthState, action: Dated<number | undefined>) {
    const { payload: change = 1 } = action;
    changeFields(
      state,
      { [counter]: Math.max(0, (state.user?.[counter] ?? 0) + direction * change) },
      action,
    );
  },
});

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<User | null>) {
      state.user = payload;
      state.isAuthenticated = Boolean(payload);
    },
    /** Ignored when another user has signed in meanwhile. */
    changeUser: {
      prepare: dated<Pick<User, 'id'> & Partial<User>>,
      reducer(state, action: Dated<Pick<User, 'id'> & Partial<User>>) {
        const { id, ...fields } = action.payload;
        if (state.user?.id === id) changeFields(state, fields, action);
      },
    },
    clearUser(state) {
      const { user, isAuthenticated, appCountryCode } = initialState;
      Object.assign(state, { user, isAuthenticated, appCountryCode, ...nowhere });
    },
    setSettings(state, { payload }: PayloadAction<UserSettings>) {
      state.settings = payload;
    },
    clearSettings(state) {
      state.settings = null;
    },
    setLocation(state, { payload }: PayloadAction<DeliveryLocation & { locatedAt?: number }>) {
      const { locatedAt = null } = payload;
      Object.assign(state, payload, { locatedAt, followsPosition: false });
      if (locatedAt === null) state.locationVersion += 1;
    },
    /** For a deleted address, in case it is the location. */
    leaveLocation(state, { payload }: PayloadAction<MapPoint>) {
      if (!isSamePlace(state, payload)) return;
      Object.assign(state, nowhere, { followsPosition: true });
      state.locationVersion += 1;
    },
    followPosition(state) {
      state.followsPosition = true;
    },
    setAppCountryCode(state, { payload }: PayloadAction<string | null>) {
      state.appCountryCode = payload;
    },
    setBlockedReason(state, { payload }: PayloadAction<string>) {
      state.blockedReason = payload;
    },
    setWhatsNew(state, { payload }: PayloadAction<string>) {
      state.whatsNew = payload;
    },
    setLastOrderRating(state, { payload }: PayloadAction<number | null>) {
      state.lastOrderRating = payload;
    },
    setNotifications(state, { payload }: PayloadAction<Announcement[]>) {
      state.notifications = payload;
    },
    removeNotification(state, { payload }: PayloadAction<number>) {
      state.notifications = state.notifications?.filter(({ id }) => id !== payload) ?? null;
    },
    setNotificationPermissionStatus(state, { payload }: PayloadAction<NotificationPermissionStatus>) {
      state.notificationPermissionStatus = payload;
    },
    updateWalletBalance: figures<'walletBalance'>(),
    updateRewardPoints: figures<'rewardPoints' | 'rewardAmount'>(),
    incrementBasketCount: counting('basketCount', 1),
    decrementBasketCount: counting('basketCount', -1),
    setBasketCount: {
      prepare: dated<number>,
      reducer: (state, action: Dated<number>) =>
        changeFields(state, { basketCount: Math.max(0, action.payload) }, action),
    },
    incrementOnGoingOrdersCount: counting('onGoingOrdersCount', 1),
    decrementOnGoingOrdersCount: counting('onGoingOrdersCount', -1),
  },
});

export const authReducer = authSlice.reducer;
export const {
  setUser,
  changeUser,
  clearUser,
  setSettings,
  clearSettings,
  setLocation,
  leaveLocation,
  followPosition,
  setAppCountryCode,
  setBlockedReason,
  setWhatsNew,
  setLastOrderRating,
  setNotifications,
  removeNotification,
  setNotificationPermissionStatus,
  updateWalletBalance,
  updateRewardPoints,
  incrementBasketCount,
  decrementBasketCount,
  setBasketCount,
  incrementOnGoingOrdersCount,
  decrementOnGoingOrdersCount,
} = authSlice.actions;
