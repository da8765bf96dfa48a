import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Skeleton } from '@/core/ui/Skeleton';
import { useServicesNavigation } from '@/core/utils/routes';
import { getSmartTimestamp } from '@/core/utils/times';
import { useToday } from '@/core/utils/useToday';
import { getMessagePreviewText } from '@/features/chat/conversations';
import type { ServiceConversation } from '@/features/chat/types';

export function ConversationCard({ chat }: { chat: ServiceConversation }) {
  const navigation = useServicesNavigation();
  const today = useToday();
  const { providerId, providerProfileURL, type, message, lastMessageTime } = chat;
  const unreadCount = chat.unreadCount ?? 0;
  const name = chat.providerName || 'Unknown User';
  const open = () =>
    navigation.navigate('ServiceChat', {
      receiverId: providerId,
      receiverName: name,
      receiverProfile: providerProfileURL,
    });

  return (
    <Press onPress={open} style={styles.row}>
      <Picture source={providerProfileURL} fallback={person} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText numberOfLines={1} style={styles.name}>
            {name}
          </CustomText>
          <CustomText style={styles.time}>{getSmartTimestamp(lastMessageTime, today)}</CustomText>
        </View>
        <View style={styles.line}>
          <CustomText numberOfLines={1} style={styles.preview}>
            {getMessagePreviewText(type, message)}
          </CustomText>
          {unreadCount > 0 && (
            <View style={styles.badge}>
              <CustomText style={styles.count}>{unreadCount}</CustomText>
            </View>
          )}
        </View>
      </View>
    </Press>
  );
}

export function ConversationCardSkeleton() {
  return (
    <View style={styles.row}>
      <Skeleton style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Skeleton style={styles.nameBar} />
          <Skeleton style={styles.timeBar} />
        </View>
        <Skeleton style={styles.previewBar} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 50, height: 50, backgroundColor: colors.skeletonDark, borderRadius: 25 },
  texts: { flex: 1, gap: 4 },
  line: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  time: { color: colors.textMuted, fontSize: fontSizes.xs },
  preview: { flex: 1, color: colors.textMuted, fontSize: fontSizes.base },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    borderRadius: 10,
  },
  count: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.xs },
  nameBar: { width: '40%', height: 14 },
  timeBar: { width: '20%', height: 12 },
  previewBar: { width: '70%', height: 12 },
});
