/*
 * Builds the Malaysia version of the home sheet: a grid of service tiles, an account section and a
 * list of further services. Guests see a banner in place of the wallet and rewards, and a login
 * card in place of bills and top-ups. Unlike the Brunei content, it does most of its navigation
 * itself and takes only the login, wallet and rewards handlers from the page.
 */
import { StyleSheet, View } from 'react-native';
import bills from '@/assets/visuals/bills.png';
import expressTile from '@/assets/visuals/expressTile.webp';
import foodTile from '@/assets/visuals/foodTile.webp';
import marketplace from '@/assets/visuals/marketplace.png';
import servicesTile from '@/assets/visuals/servicesTile.webp';
import topUp from '@/assets/visuals/topUp.png';
import { colors, normalizeHeight } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetParcelState } from '@/core/store/onDemandParcelSlice';
import { useAppDispatch } from '@/core/store/store';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useAppNavigation } from '@/core/utils/routes';
import { GuestBanner } from '@/features/auth/GuestBanner';
import { AccountCards, type AccountCardsProps } from './AccountCards';
import { GuestCard } from './GuestCard';
import { NewBadge } from './NewBadge';
import { ServiceRow } from './ServiceRow';
import { ServiceTile } from './ServiceTile';

type Props = AccountCardsProps & { isGuest: boolean; onLoginPress: () => void };

/**
 * The rest props hold what `AccountCards` needs and go there as they came.
 */
export function MalaysiaHomeContent({ isGuest, onLoginPress, ...account }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  function sendParcel() {
    // Clears the parcel state first, so a new order does not open with the entries of an earlier
    // one.
    dispatch(resetParcelState());
    navigation.navigate('ExpressBottom');
  }

  // The account state is asked twice because the marketplace row, shown to guests and users alike,
  // stands between the two parts that differ. That row has no `onPress`, so it is drawn as coming
  // soon and cannot be tapped.
  return (
    <>
      <SectionTitle title={t('home.sections.orderDelivery')} />
      <View style={styles.grid}>
        <ServiceTile
          picture={foodTile}
          ground={colors.primary}
          title={t('home.services.food')}
          subtitle={t('home.cards.foodSubtitle')}
          onPress={() => navigation.navigate('FoodBottom')}
        />
        <View style={styles.column}>
          <ServiceTile
            picture={expressTile}
            ground={colors.warning}
            title={t('home.cards.onDemandTitle')}
            subtitle={t('home.cards.onDemandSubtitle')}
            onPress={sendParcel}
          />
          <ServiceTile
            picture={servicesTile}
            ground={colors.positive}
            title="Services"
            subtitle="Home repair & more"
            onPress={() => navigation.navigate('ServicesStack')}
          >
            <NewBadge />
          </ServiceTile>
        </View>
      </View>

      {isGuest ? (
        <GuestBanner showMargin={false} />
      ) : (
        <>
          <SectionTitle title={t('home.sections.walletRewards')} />
          <AccountCards {...account} />
        </>
      )}

      <SectionTitle title={t('home.sections.moreServices')} />
      <View style={styles.list}>
        <ServiceRow picture={marketplace} title="Marketplace" text="Buy Anywhere, Sell Everywhere" />
        {isGuest ? (
          <GuestCard onLoginPress={onLoginPress} />
        ) : (
          <>
            <ServiceRow
              picture={bills}
              title={t('home.miniServices.bills')}
              text="Pay your utilities, water, and more"
              onPress={() => navigation.navigate('Bill')}
            />
            <ServiceRow
              picture={topUp}
              title={t('home.miniServices.topUp')}
              text="Mobile reload & data packages"
              onPress={() => navigation.navigate('TopupType', { option: 'rudTopup' })}
            />
          </>
        )}
      </View>
    </>
  );
}

/**
 * One gap for both directions, so the space between the columns equals that between the two
 * stacked tiles.
 */
const GAP = 6;

/**
 * The grid needs a height of its own, as it lies in a scroll view, which gives its children none
 * to fill. At a height of 320 the stacked tiles would have 320 - 6 = 314 between them.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: GAP, height: normalizeHeight(320) },
  column: { flex: 1, gap: GAP },
  list: { gap: 10 },
});
