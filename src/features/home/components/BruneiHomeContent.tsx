/*
 * Builds the Brunei version of the home sheet: the storage hero for everybody, then a login card
 * for guests or the wallet and reward cards for other users. It keeps no state; taps go to the
 * callbacks from the page.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { AccountCards, type AccountCardsProps } from './AccountCards';
import { RuvoTandleHero } from './RuvoTandleHero';

/**
 * The page spreads its shared account object into these props and adds the handler of the hero.
 */
type Props = AccountCardsProps & {
  isGuest: boolean;
  onRuvoTandlePress: () => void;
  onLoginPress: () => void;
};

/**
 * The names listed first are used here; the rest is gathered in `account` and handed on to
 * `AccountCards` unchanged.
 */
export function BruneiHomeContent({ isGuest, onRuvoTandlePress, onLoginPress, ...account }: Props) {
  // The star stands after the spread, so it wins over a `rewardsIcon` that came in with the props.
  return (
    <>
      <SectionTitle title="Ruvo Tandle" />
      <CustomText style={styles.subtitle}>Store your parcels, we'll keep them safe</CustomText>
      <RuvoTandleHero onPress={onRuvoTandlePress} />
      {isGuest ? (
        <View style={styles.card}>
          <View style={styles.lock}>
            <Icon name="lock-outline" size={24} color={colors.primary} />
          </View>
          <CustomText style={styles.title}>Login to unlock Express tools</CustomText>
          <CustomText style={styles.text}>
            Track your deliveries and manage your orders from one place.
          </CustomText>
          <Button
            label="Login / Sign up"
            rightIcon={<Icon name="arrow-right" size={18} color={colors.white} />}
            onPress={onLoginPress}
            buttonStyle={styles.button}
          />
        </View>
      ) : (
        <>
          <SectionTitle title="Wallet & Rewards" />
          <AccountCards
            {...account}
            rewardsIcon={<Icon name="star-circle" size={36} color={colors.ratingStar} />}
          />
        </>
      )}
    </>
  );
}

/**
 * The negative margin pulls the subtitle towards the section title above it.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: -8, marginBottom: 12, color: colors.muted, fontSize: fontSizes.base },
  card: {
    alignItems: 'center',
    gap: 6,
    marginTop: 16,
    padding: 20,
    backgroundColor: colors.surface,
    borderRadius: borderRadius['2xl'],
  },
  lock: disc(48, colors.surfaceDark),
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl, textAlign: 'center' },
  text: { color: colors.muted, fontSize: fontSizes.base, textAlign: 'center' },
  button: { marginTop: 10 },
});
