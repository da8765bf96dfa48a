import { platformVariant } from '@/core/config/platformVariant';
import { ANDROID_PACKAGE, APP_STORE_ID, STORE_PAGE, WEB_SITE } from '@/core/config/settings';
import { askForReview, canOpenLink, openLink } from '@/core/platform/links';
import { makeQueue } from '@/core/platform/makeQueue';
import { storage } from '@/core/platform/storage';
import { print } from './print';

const STORAGE_KEY = 'app_rating_data';
const MIN_LAUNCHES = 5;
const MIN_DAYS_SINCE_INSTALL = 3;
const MIN_USAGE_MINUTES = 10;
const DAYS_BETWEEN_PROMPTS = 30;
const MAX_DECLINE_COUNT = 3;
const MIN_POSITIVE_ACTIONS = 2;
const APP_CONFIG = { appStoreId: APP_STORE_ID, androidPackage: ANDROID_PACKAGE, fallbackPage: WEB_SITE };

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;

/** How much the app was used on this device, by any user. Times are in milliseconds. */
export type RatingData = {
  launchCount: number;
  installDate: number;
  firstLaunchDate: number;
  /** Minutes in the foreground. */
  totalUsageTime: number;
  hasRated: boolean;
  hasDeclinedPermanently: boolean;
  lastPromptDate: number | null;
  declineCount: number;
  positiveActionsCount: number;
  lastSessionStart: number;
};

export type RatingResult = { success: boolean; message: string };

export const RatingService = {
  /** Creates the record at the very first start. An unreadable one is left alone. */
  initializeRatingData(): Promise<RatingData | null> {
    return inTurn(async () => {
      try {
        const stored = await storage.getValue<RatingData>(STORAGE_KEY);
        if (stored) return stored;
        const data = newRatingData(Date.now());
        await storage.setValue(STORAGE_KEY, data);
        return data;
      } catch (error) {
        print('Error initializing rating data', error);
        return null;
      }
    });
  },

  async getRatingData(): Promise<RatingData | null> {
    try {
      return await storage.getValue<RatingData>(STORAGE_KEY);
    } catch (error) {
      print('Error getting rating data', error);
      return null;
    }
  },

  incrementLaunchCount(): Promise<void> {
    return change('Error incrementing launch count', ({ launchCount }) => ({
      launchCount: launchCount + 1,
      lastSessionStart: Date.now(),
    }));
  },

  updateUsageTime(): Promise<void> {
    return change('Error updating usage time:', ({ totalUsageTime, lastSessionStart }) => {
      if (!lastSessionStart) return {};
      return { totalUsageTime: totalUsageTime + Math.floor((Date.now() - lastSessionStart) / MINUTE_MS) };
    });
  },

  /** An order or a booking was placed. */
  trackPositiveAction(): Promise<void> {
    return change('Error tracking positive action', ({ positiveActionsCount }) => ({
      positiveActionsCount: positiveActionsCount + 1,
    }));
  },

  updateLastPromptDate(): Promise<void> {
    return change('Error updating last prompt date', () => ({ lastPromptDate: Date.now() }));
  },

  markAsRated(): Promise<void> {
    return change('Error marking as rated', () => ({ hasRated: true, lastPromptDate: Date.now() }));
  },

  async shouldShowRatingPrompt(): Promise<boolean> {
    const data = await RatingService.getRatingData();
    return data !== null && isPromptDue(data, Date.now());
  },

  async showRatingPrompt(): Promise<RatingResult> {
    // Saved first, so that a failing prompt does not come back at every start.
    await RatingService.updateLastPromptDate();
    try {
      await askForReview(APP_CONFIG);
    } catch (error) {
      const { message } = error as Error;
      print('Error showing rating dialog', message);
      return { success: false, message };
    }
    print('Rating dialog shown successfully');
    RatingService.markAsRated();
    return { success: true, message: 'Rating prompt shown' };
  },

  async openStoreListing(variant = platformVariant): Promise<RatingResult> {
    const { app, page } = storeLinks[variant];
    try {
      if (await canOpenLink(app)) {
        await openLink(app);
        return { success: true, message: 'Opened store listing' };
      }
      await openLink(page);
      return { success: true, message: 'Opened store listing via web fallback' };
    } catch (error) {
      return { success: false, message: (error as Error).message };
    }
  },
};

const storeLinks = {
  ios: {
    app: `itms-apps://apps.apple.com/app/id${APP_STORE_ID}?action=write-review`,
    page: `${STORE_PAGE.ios}?action=write-review`,
  },
  android: {
    app: `market://details?id=${ANDROID_PACKAGE}`,
    page: STORE_PAGE.android,
  },
};

/** Each change reads and writes the whole record, so they run one after the other. */
const inTurn = makeQueue();

function change(failureText: string, changesOf: (data: RatingData) => Partial<RatingData>): Promise<void> {
  return inTurn(async () => {
    try {
      const data = await RatingService.getRatingData();
      if (data) await storage.setValue(STORAGE_KEY, { ...data, ...changesOf(data) });
    } catch (error) {
      print(failureText, error);
    }
  });
}

function newRatingData(now: number): RatingData {
  return {
    launchCount: 1,
    installDate: now,
    firstLaunchDate: now,
    totalUsageTime: 0,
    hasRated: false,
    hasDeclinedPermanently: false,
    lastPromptDate: null,
    declineCount: 0,
    positiveActionsCount: 0,
    lastSessionStart: now,
  };
}

export function isPromptDue(data: RatingData, now: number): boolean {
  const { lastPromptDate } = data;
  return (
    !data.hasRated &&
    !data.hasDeclinedPermanently &&
    data.declineCount < MAX_DECLINE_COUNT &&
    data.launchCount >= MIN_LAUNCHES &&
    data.totalUsageTime >= MIN_USAGE_MINUTES &&
    getDaysDifference(data.installDate, now) >= MIN_DAYS_SINCE_INSTALL &&
    (lastPromptDate === null || getDaysDifference(lastPromptDate, now) >= DAYS_BETWEEN_PROMPTS) &&
    data.positiveActionsCount >= MIN_POSITIVE_ACTIONS
  );
}

/** Whole periods of 24 hours, not calendar days. */
function getDaysDifference(one: number, other: number): number {
  return Math.floor(Math.abs(one - other) / DAY_MS);
}
