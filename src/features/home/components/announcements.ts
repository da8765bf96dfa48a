import { get } from '@/core/api/requests';
import { storage } from '@/core/platform/storage';
import { setNotifications } from '@/core/store/authSlice';
import { type Announcement, GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';

export function isUpdateNotice({ notificationType }: Announcement): boolean {
  return notificationType?.toLowerCase() === 'appupdate';
}

/** Leaves out announcements dismissed on this phone, and update notices when the app is up to date. */
function stillToBeSeen(announcements: Announcement[], dismissedIds: string[]): Announcement[] {
  return announcements.filter(
    (announcement) =>
      !dismissedIds.includes(String(announcement.id)) &&
      (!isUpdateNotice(announcement) || announcement.needUpdate === 1),
  );
}

/** Loads the user's announcements into the store. */
export async function fetchNotifications(): Promise<void> {
  const userId = store.getState().auth.user?.id;
  if (!userId || userId === GUEST_ID) return;
  try {
    const { data } = await get<Announcement[]>('/settings/announcement/notifications');
    if (!data) return;
    const dismissedIds = await storage.getValue<string[]>('markedNotifications');
    store.dispatch(setNotifications(stillToBeSeen(data, dismissedIds ?? [])));
  } catch {
    // Announcements can wait for the next start.
  }
}
