import { StyleSheet, View } from 'react-native';
import chat from '@/assets/visuals/chat.png';
import phone from '@/assets/visuals/phone.png';
import person from '@/assets/visuals/user.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { openDialer } from '@/core/utils/phoneApps';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = {
  name: string | null | undefined;
  photo: string | null | undefined;
  /** Below the name, such as the vehicle. */
  details: string[];
  rating?: number;
  phoneNumber: string | null | undefined;
  /** Number of messages that the customer has not read. */
  unreadCount: number;
  onChat: () => void;
};

/** Who brings an order or parcel, with buttons to call and to chat. */
export function CourierCard({ name, photo, details, rating, phoneNumber, unreadCount, onChat }: Props) {
  const hasNews = unreadCount > 0;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture source={photo} fallback={person} style={styles.photo} />
        <View style={styles.texts}>
          <CustomText numberOfLines={1} style={styles.name}>
            {name?.toUpperCase()}
          </CustomText>
          {details.map((detail) => (
            <CustomText key={detail} numberOfLines={1} style={styles.detail}>
              {detail}
            </CustomText>
          ))}
          {rating !== undefined && (
            <View style={styles.rating}>
              <Icon name="star" size={16} color={colors.star} />
              <CustomText style={styles.stars}>{rating || '0.0'}</CustomText>
            </View>
          )}
        </View>
        <Press
          aria-label="Call the rider"
          hitSlop={8}
          onPress={() => phoneNumber && openDialer(phoneNumber)}
          style={styles.button}
        >
          <Picture source={phone} fit="contain" style={styles.sign} />
        </Press>
        <Press aria-label="Chat with the rider" hitSlop={8} onPress={onChat} style={styles.button}>
          <Picture source={chat} fit="contain" style={styles.sign} />
          {hasNews && <View style={styles.badge} />}
        </Press>
      </View>
      {hasNews && (
        <Press onPress={onChat} style={styles.news}>
          <View style={styles.mark}>
            <View style={styles.markDot} />
          </View>
          <CustomText style={styles.newsText}>
            {`${unreadCount} NEW ${unreadCount > 1 ? 'MESSAGES' : 'MESSAGE'}`}
          </CustomText>
          <Icon name="chevron-right" size={20} color={colors.textMuted} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: {
    width: 56,
    height: 56,
    borderWidth: 4,
    borderColor: colors.white,
    borderRadius: 28,
    boxShadow: `0 1px 6px ${colors.black}29`,
  },
  texts: { flex: 1, gap: 1 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  detail: { color: colors.muted, fontFamily: fonts.thin, fontSize: fontSizes.sm },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stars: { color: colors.textMain, fontSize: fontSizes.sm },
  button: disc(44, colors.surfaceDark),
  sign: { width: 24, height: 24 },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 12,
    height: 12,
    backgroundColor: colors.danger,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 6,
  },
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.lg,
  },
  mark: disc(12, colors.danger),
  markDot: { width: 4, height: 4, backgroundColor: colors.white, borderRadius: 2 },
  newsText: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
