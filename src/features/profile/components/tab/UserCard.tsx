import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { GUEST_ID, type User } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { getInitials } from '@/core/utils/words';
import { Avatar } from '../Avatar';

export function UserCard({ user }: { user: User }) {
  const t = useTranslate();
  const isGuest = user.id === GUEST_ID;
  return (
    <View style={styles.card}>
      <Avatar
        picture={isGuest ? undefined : user.profileUrl}
        initials={isGuest ? 'G' : getInitials(user.name)}
        size={80}
      />
      {/* Support asks for the number at the end. */}
      <CustomText numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {isGuest ? 'GUEST USER' : `${(user.name ?? '').toUpperCase()} (#${user.id})`}
      </CustomText>
      {!isGuest && (
        <CustomText numberOfLines={1} style={styles.email}>
          {user.email}
        </CustomText>
      )}
      {!isGuest && Number(user.isPhoneVerified) === 1 && (
        <View style={styles.badge}>
          <Icon name="check-circle" size={14} color={colors.success} />
          <CustomText style={styles.verified}>{t('profile.verified')}</CustomText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 200,
    marginHorizontal: 16,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 4px 16px ${colors.black}14`,
  },
  name: { marginTop: 8, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  email: { color: colors.textMuted, fontSize: fontSizes.sm },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    backgroundColor: colors.green,
    borderRadius: borderRadius.full,
  },
  verified: { color: colors.darkGreen, fontFamily: fonts.medium, fontSize: fontSizes.xs },
});
