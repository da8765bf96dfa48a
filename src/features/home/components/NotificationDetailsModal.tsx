import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformVariant } from '@/core/config/platformVariant';
import { EVERY_NOTIFICATION_HIDEABLE, STORE_PAGE } from '@/core/config/settings';
import { borderRadius, colors, fontSizes, fonts, SCREEN_HEIGHT } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openLink } from '@/core/platform/links';
import { storage } from '@/core/platform/storage';
import { removeNotification } from '@/core/store/authSlice';
import type { Announcement } from '@/core/store/records';
import { useAppDispatch } from '@/core/store/store';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Overlay } from '@/core/ui/Overlay';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { print } from '@/core/utils/print';
import { isUpdateNotice } from '../announcements';

type Props = { isVisible: boolean; notification?: Announcement; onClose: () => void };

export function NotificationDetailsModal({ isVisible, notification, onClose }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  if (!notification) return null;

  const { id, imgURL, title, description, isHideable } = notification;
  const isUpdate = isUpdateNotice(notification);
  const heading = t('notifications.notificationDetails', 'Details');

  const openStore = () =>
    openLink(STORE_PAGE[platformVariant]).catch((error) => print('The store did not open', error));

  const dismiss = async () => {
    if (id) {
      await storage.addDismissedNotification(String(id));
      dispatch(removeNotification(id));
    }
    onClose();
  };

  return (
    <Overlay visible={isVisible} label={heading} onRequestClose={onClose}>
      <View style={styles.window}>
        <View style={styles.dim} onStartShouldSetResponder={() => true} onResponderRelease={onClose} />
        <Animated.View entering={SlideInDown} style={[styles.sheet, { paddingBottom: Math.max(bottom, 16) }]}>
          <View style={styles.header}>
            <CustomText role="heading" style={styles.heading}>
              {heading}
            </CustomText>
            <Press aria-label="Close" hitSlop={12} onPress={onClose}>
              <Icon name="close" size={24} color={colors.muted} />
            </Press>
          </View>
          <ScrollView contentContainerStyle={styles.content}>
            {imgURL ? (
              <Picture source={imgURL} style={styles.picture} />
            ) : (
              <View style={[styles.picture, styles.placeholder]}>
                <View style={styles.sign}>
                  <Icon name={isUpdate ? 'auto-fix' : 'bell-ring'} size={36} color={colors.primary} />
                </View>
              </View>
            )}
            <CustomText style={styles.title}>
              {title || t('notifications.noTitle', 'Notification')}
            </CustomText>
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
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.2 },
  sheet: {
    minHeight: SCREEN_HEIGHT * 0.8,
    maxHeight: SCREEN_HEIGHT * 0.9,
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 16, paddingBottom: 4 },
  heading: { flex: 1, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  content: { paddingBottom: 12 },
  picture: { height: 200, borderRadius: borderRadius['2xl'] },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surface },
  sign: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surfaceDark,
    borderRadius: 40,
  },
  title: { marginTop: 20, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  description: { marginTop: 8, color: colors.muted, fontSize: fontSizes.lg, lineHeight: 22 },
});
