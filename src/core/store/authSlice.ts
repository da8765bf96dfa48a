import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Announcement, User, UserSettings } from './records';

export type NotificationPermissionStatus = 'unknown' | 'granted' | 'denied' | 'unavailable';

type AuthState = {
  user: User | null;
  isAuthenticated: boolean;
  settings: UserSettings | null;
  lat: number | null;
  lng: number | null;
  /** Address of the current delivery location, shown in the headers. */
  tempLocation: string;
  /** Grows with each choice of a delivery location, even when it equals the last one. */
  locationChoices: number;
  appCountryCode: string | null;
  notifications: Announcement[] | null;
  notificationPermissionStatus: NotificationPermissionStatus;
  blockedReason: string;
  whatsNew: string;
  lastOrderRating: number | null;
};

const initialState: AuthState = {
  user: null,
  isAuthenticated: false,
  settings: null,
  lat: null,
  lng: null,
  tempLocation: 'Select Location',
  locationChoices: 0,
  appCountryCode: null,
  notifications: null,
  notificationPermissionStatus: 'unknown',
  blockedReason: '',
  whatsNew: '',
  lastOrderRating: null,
};

type Counter = 'basketCount' | 'onGoingOrdersCount';

function changeCounter(state: AuthState, counter: Counter, change: number) {
  if (state.user) state.user[counter] = Math.max(0, (state.user[counter] ?? 0) + change);
}

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<User | null>) {
      state.user = payload;
      state.isAuthenticated = Boolean(payload);
    },
    /** Ignored when another user has signed in meanwhile. */
    changeUser({ user }, { payload: { id, ...fields } }: PayloadAction<Pick<User, 'id'> & Partial<User>>) {
      if (user?.id === id) Object.assign(user, fields);
    },
    clearUser(state) {
      const { user, isAuthenticated, lat, lng, tempLocation, appCountryCode } = initialState;
      Object.assign(state, { user, isAuthenticated, lat, lng, tempLocation, appCountryCode });
      state.locationChoices += 1;
    },
    setSettings(state, { payload }: PayloadAction<UserSettings>) {
      state.settings = payload;
    },
    clearSettings(state) {
      state.settings = null;
    },
    setLocation(state, { payload }: PayloadAction<Pick<AuthState, 'lat' | 'lng' | 'tempLocation'>>) {
      state.lat = payload.lat;
      state.lng = payload.lng;
      state.tempLocation = payload.tempLocation;
      state.locationChoices += 1;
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
    updateWalletBalance({ user }, { payload }: PayloadAction<{ walletBalance?: number | null }>) {
      if (user) user.walletBalance = payload.walletBalance ?? user.walletBalance;
    },
    updateRewardPoints(
      { user },
      { payload }: PayloadAction<{ rewardPoints?: number | null; rewardAmount?: number | null }>,
    ) {
      if (!user) return;
      user.rewardPoints = payload.rewardPoints ?? user.rewardPoints;
      user.rewardAmount = payload.rewardAmount ?? user.rewardAmount;
    },
    incrementBasketCount(state, { payload = 1 }: PayloadAction<number | undefined>) {
      changeCounter(state, 'basketCount', payload);
    },
    decrementBasketCount(state, { payload = 1 }: PayloadAction<number | undefined>) {
      changeCounter(state, 'basketCount', -payload);
    },
    setBasketCount({ user }, { payload }: PayloadAction<number>) {
      if (user) user.basketCount = Math.max(0, payload);
    },
    incrementOnGoingOrdersCount(state, { payload = 1 }: PayloadAction<number | undefined>) {
      changeCounter(state, 'onGoingOrdersCount', payload);
    },
    decrementOnGoingOrdersCount(state, { payload = 1 }: PayloadAction<number | undefined>) {
      changeCounter(state, 'onGoingOrdersCount', -payload);
    },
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
