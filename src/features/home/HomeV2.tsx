/*
 * Draws the home page: a coloured header with a greeting, and under it a white sheet whose content
 * depends on the country in the store. User, country and first announcement come from the `auth`
 * slice. What both countries need is gathered in one `account` object and spread into the content
 * component, which calls back to navigate. A tap on the bell copies the announcement into local
 * state, and that state alone opens and closes the details modal.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { type Announcement, GUEST_ID } from '@/core/store/records';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { isBruneiCountry } from '@/core/utils/appCountry';
import { useAppNavigation } from '@/core/utils/routes';
import { useGetWalletAmountQuery } from '@/features/wallet/walletApi';
import { BruneiHomeContent } from './components/BruneiHomeContent';
import { MalaysiaHomeContent } from './components/MalaysiaHomeContent';
import { NotificationDetailsModal } from './components/NotificationDetailsModal';
import { useHomeStart } from './components/useHomeStart';

/** The first main tab, with links to all areas of the app. */
export function HomeV2() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const user = useAppSelector(({ auth }) => auth.user);
  const firstAnnouncement = useAppSelector(({ auth }) => auth.notifications?.[0]);
  const isBrunei = useAppSelector(({ auth }) => isBruneiCountry(auth.appCountryCode));
  // The returned value is not used: the balance on the cards is read from `auth.user`.
  useGetWalletAmountQuery(user?.id);
  useHomeStart();

  // Holds the tapped announcement itself, not a flag, so the open modal keeps its text even if the
  // store's list changes meanwhile. Null means closed.
  const [announcement, setAnnouncement] = useState<Announcement | null>(null);

  // Without a user the id is undefined, which differs from a guest: balance and points then fall
  // back to 0.
  const isGuest = user?.id === GUEST_ID;
  const account = {
    isGuest,
    walletBalance: user?.walletBalance ?? 0,
    rewardPoints: user?.rewardPoints ?? 0,
    onLoginPress: () => navigation.navigate('AuthStack'),
    onWalletPress: () => navigation.navigate('Main', { screen: 'Wallet' }),
    onRewardsPress: () => navigation.navigate('Main', { screen: 'Rewards' }),
  };

  function openRuvoTandle() {
    // Reset before navigating, so the next screen does not start from the state of an earlier
    // visit.
    dispatch(resetHelpStore());
    navigation.navigate('RuvoTandle');
  }

  // The container leaves out the top inset and the gradient adds it as padding, so the colour
  // reaches the upper edge of the screen. The blend ends at a tenth of the height: on a page 800
  // high, all below 80 has the second colour.
  return (
    <Container includeTopSafeArea={false}>
      <LinearGradient
        colors={[colors.primary, colors.secondary]}
        locations={[0, 0.1]}
        style={[styles.page, { paddingTop: top }]}
      >
        <View style={styles.heading}>
          <View style={styles.greeting}>
            <CustomText role="heading" style={styles.welcome}>
              {t('home.welcome')}
            </CustomText>
            <CustomText style={styles.description}>{t('home.description')}</CustomText>
          </View>
          {!isGuest && firstAnnouncement && (
            <Press
              aria-label="Announcements"
              onPress={() => setAnnouncement(firstAnnouncement)}
              style={styles.bell}
            >
              <Icon name="bell-outline" size={22} color={colors.white} />
              <View style={styles.dot} />
            </Press>
          )}
        </View>
        <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
          {isBrunei ? (
            <BruneiHomeContent {...account} onRuvoTandlePress={openRuvoTandle} />
          ) : (
            <MalaysiaHomeContent {...account} />
          )}
        </ScrollView>
      </LinearGradient>
      <NotificationDetailsModal
        isVisible={announcement !== null}
        notification={announcement}
        onClose={() => setAnnouncement(null)}
      />
    </Container>
  );
}

/**
 * Used for the bell's size and for the space kept free beside the greeting: 40 + 12 = 52.
 */
const BELL = 40;

/**
 * The bell is positioned absolutely, so its arrival moves no text. Its ground appends `33` to the
 * white, an alpha of 51 / 255 or 20%, which needs a six-digit hex colour in the theme.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 20 },
  /** Room for the bell, which appears later than the texts. */
  greeting: { marginRight: BELL + 12, gap: 2 },
  welcome: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  description: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.base },
  bell: { ...disc(BELL, `${colors.white}33`), position: 'absolute', top: 18, right: 16 },
  dot: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 9,
    height: 9,
    backgroundColor: colors.white,
    borderRadius: 5,
  },
  sheet: {
    flex: 1,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['3xl'],
    borderTopRightRadius: borderRadius['3xl'],
  },
  content: { paddingHorizontal: 16, paddingBottom: 40 },
});
