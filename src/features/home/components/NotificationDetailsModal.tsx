/*
 * Shows one announcement in a bottom modal, with a button that suits its kind. An update notice
 * leads to the store page; another one can be dismissed for good if it is hideable. Dismissing
 * writes the id to storage, removes the entry from the store and then tells the parent to close.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { EVERY_NOTIFICATION_HIDEABLE, STORE_PAGE } from '@/core/config/settings';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openLink } from '@/core/platform/links';
import { storage } from '@/core/platform/storage';
import { removeNotification } from '@/core/store/authSlice';
import type { Announcement } from '@/core/store/records';
import { useAppDispatch } from '@/core/store/store';
import { BottomModal } from '@/core/ui/BottomModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { print } from '@/core/utils/print';
import { isUpdateNotice } from './announcements';

type Props = { isVisible: boolean; notification: Announcement | null; onClose: () => void };

export function NotificationDetailsModal({ isVisible, notification, onClose }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  // Must stay below the hooks, which have to run on every render. The home page passes null once
  // closed.
  if (!notification) return null;

  const { id, imgURL, title, description, isHideable } = notification;
  const isUpdate = isUpdateNotice(notification);

  // A failed link is only logged, so the modal stays open and the tap causes no unhandled
  // rejection.
  const openStore = () =>
    openLink(STORE_PAGE[platformVariant]).catch((error) => print('The store did not open', error));

  async function dismiss() {
    // An announcement without an id cannot be remembered, so it is merely closed.
    if (id) {
      // Written before the entry leaves the store, so it is already remembered when it vanishes
      // from the list. Storage takes the id as text, the store in its own form.
      await storage.addDismissedNotification(String(id));
      dispatch(removeNotification(id));
    }
    onClose();
  }

  // The update button comes first in the choice: an update notice never shows "Got it", even if it
  // is hideable. A notice that is neither has no button below its text and is left through the
  // close button.
  return (
    <BottomModal
      visible={isVisible}
      title={t('notifications.notificationDetails', 'Details')}
      hasCloseButton
      onClose={onClose}
      minHeight={0.8}
    >
      <ScrollView>
        {imgURL ? (
          <Picture source={imgURL} style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.placeholder]}>
            <View style={styles.sign}>
              <Icon name={isUpdate ? 'auto-fix' : 'bell-ring'} size={36} color={colors.primary} />
            </View>
          </View>
        )}
        <CustomText style={styles.title}>{title || t('notifications.noTitle', 'Notification')}</CustomText>
        <CustomText style={styles.description}>
          {description || t('notifications.noDescription', 'No additional details available.')}
        </CustomText>
      </ScrollView>
      {isUpdate ? (
        <Button label={t('notificationModal.update', 'Update')} onPress={openStore} />
      ) : (
        (isHideable === 1 || EVERY_NOTIFICATION_HIDEABLE) && (
          <Button label={t('notificationModal.gotIt', 'Got it')} onPress={dismiss} />
        )
      )}
    </BottomModal>
  );
}

/**
 * Picture and placeholder share one height, so the text starts at the same place with or without
 * an image.
 */
const styles = StyleSheet.create({
  picture: { height: 200, borderRadius: borderRadius['2xl'] },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surface },
  sign: disc(80, colors.surfaceDark),
  title: { marginTop: 20, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  description: { marginTop: 8, color: colors.muted, fontSize: fontSizes.lg, lineHeight: 22 },
});
