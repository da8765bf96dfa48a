/*
 * Draws the top of a provider's page: picture, name, profession, experience, figures and the text
 * about them. All of it comes from the `provider` prop, which `ProviderProfile` hands on to
 * `Counters`, and that makes one `Counter` for each figure above zero. Optional parts are left out
 * when their value is empty, while a missing name becomes a dash.
 */
import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { borderRadius, colors, fontSizes, fonts, tints } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { ServiceProvider } from '../../types';

export function ProviderProfile({ provider }: { provider: ServiceProvider }) {
  // The optional texts are tested through `Boolean`, because an empty string or a 0 used directly
  // with `&&` would itself be rendered outside a text. So 0 years of experience shows no line.
  const { name, profession, experienceYears, bio } = provider;
  return (
    <>
      <View style={styles.profile}>
        <Picture source={provider.profileImage} fallback={serviceImage} style={styles.picture} />
        <View style={styles.line}>
          <CustomText role="heading" style={styles.name}>
            {name || '—'}
          </CustomText>
          {provider.subscriptionCode === 'premium' && (
            <Icon name="check-decagram" size={18} color={colors.positive} />
          )}
        </View>
        {Boolean(profession) && <CustomText style={styles.text}>{profession}</CustomText>}
        {Boolean(experienceYears) && (
          <CustomText style={styles.text}>{`${experienceYears} years experience`}</CustomText>
        )}
        <Counters provider={provider} />
        {provider.isAvailableForWork === 1 && (
          <CustomText style={styles.available}>Available for work</CustomText>
        )}
      </View>
      {Boolean(bio) && (
        <View style={styles.about}>
          <SectionTitle title="About" />
          <CustomText style={styles.bio}>{bio}</CustomText>
        </View>
      )}
    </>
  );
}

/**
 * The row is drawn even without a counter in it, and then only its top margin and the gap of the
 * profile remain.
 */
function Counters({ provider }: { provider: ServiceProvider }) {
  const { totalRatingCount, totalCompletedOrders, ongoingOrders } = provider;
  // A missing rating becomes NaN, which fails the check below like 0 does.
  const rating = Number(provider.providerRating);
  // The number of ratings is only ever seen behind the rating. A rating of 4.666 from 12 people
  // gives "4.7 (12)", and without a count just "4.7".
  const ratings = totalRatingCount > 0 ? ` (${totalRatingCount})` : '';
  return (
    <View style={styles.counters}>
      {rating > 0 && <Counter icon="star" text={`${rating.toFixed(1)}${ratings}`} />}
      {totalCompletedOrders > 0 && <Counter icon="check" text={`${totalCompletedOrders} completed`} />}
      {ongoingOrders > 0 && <Counter icon="clock-outline" text={`${ongoingOrders} ongoing`} />}
    </View>
  );
}

function Counter({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.counter}>
      <Icon name={icon} size={14} color={colors.primary} />
      <CustomText style={styles.counterText}>{text}</CustomText>
    </View>
  );
}

/**
 * Half of this is the radius, which makes the picture round.
 */
const PICTURE = 96;

/**
 * `available` styles a text directly, and there iOS needs the hidden overflow for the background
 * to follow the rounded corners.
 */
const styles = StyleSheet.create({
  profile: { alignItems: 'center', gap: 6, padding: 24, paddingBottom: 0 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    flexShrink: 1,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  counters: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 6 },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: colors.surface,
    borderRadius: borderRadius.full,
  },
  counterText: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  available: {
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    color: tints.completed.color,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    backgroundColor: tints.completed.background,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
  },
  about: { paddingHorizontal: 24 },
  bio: { color: colors.muted, fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.5 },
});
