/*
 * Draws the heading block of a service: its name, a link to the provider's store and a line of
 * figures. Everything comes from the `service` prop, and nothing is loaded here. The figures are
 * turned into numbers first, and each is left out unless it is above zero. When none is left, the
 * whole line goes too, so that it takes no gap in the block.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ProviderService } from '../../types';

/** The name of a service, its provider and their figures. */
export function ServiceHeading({ service }: { service: ProviderService }) {
  const navigation = useServicesNavigation();
  // The route takes its parameter as `providername`, in lower case, so the name is passed on under
  // that key when the provider is pressed.
  const { providerId, providerName, isPremiumProvider } = service;
  // `Number` accepts a figure that arrives as text. A missing one becomes NaN and null becomes 0,
  // and neither passes the `> 0` checks below. A rating of "4.666" is shown as 4.7.
  const rating = Number(service.serviceRating);
  const completed = Number(service.completedOrderCount);
  // The checks must stay comparisons. A bare `queue &&` would yield 0 itself, and React Native
  // fails on a number rendered outside a text.
  const queue = Number(service.ongoingOrderCount);

  return (
    <View style={styles.block}>
      <CustomText role="heading" style={styles.name}>
        {service.name}
      </CustomText>
      <View style={styles.line}>
        <CustomText style={styles.text}>Service provided by</CustomText>
        <Press
          role="link"
          hitSlop={8}
          onPress={() => navigation.navigate('ServiceStore', { providerId, providername: providerName })}
          style={styles.provider}
        >
          <CustomText style={styles.link}>{providerName}</CustomText>
          {Boolean(isPremiumProvider) && <Icon name="check-decagram" size={14} color={colors.positive} />}
        </Press>
      </View>
      {(rating > 0 || completed > 0 || queue > 0) && (
        <View style={styles.line}>
          {rating > 0 && (
            <View style={styles.rating}>
              <Icon name="star" size={18} color={colors.warning} />
              <CustomText style={styles.ratingText}>{rating.toFixed(1)}</CustomText>
            </View>
          )}
          {completed > 0 && (
            <View style={styles.pill}>
              <CustomText style={styles.pillText}>{`✓ ${completed} completed orders`}</CustomText>
            </View>
          )}
          {queue > 0 && (
            <View style={styles.pill}>
              <Icon name="progress-clock" size={14} color={colors.primary} />
              <CustomText style={styles.pillText}>{`${queue} orders in queue`}</CustomText>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, gap: 8 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 8 },
  text: { color: colors.textMuted, fontSize: fontSizes.base },
  provider: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { flexShrink: 1, color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 3, marginRight: 4 },
  ratingText: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.base },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  pillText: { color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
