import { StyleSheet, View } from 'react-native';
import noFavourites from '@/assets/visuals/noFavourites.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { PagedList } from '@/core/ui/PagedList';
import { useAppNavigation } from '@/core/utils/routes';
import { FavouriteCard } from './components/favourites/FavouriteCard';
import { useGetFavouriteResturantsQuery } from './favouriteRestaurantsApi';

/** The user's favourite restaurants. */
export function Favourite() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const user_id = useUserId();
  const query = useGetFavouriteResturantsQuery({ user_id });

  return (
    <Container>
      <Header heading={t('favourites.title')} showBackIcon onBackPress={navigation.goBack} />
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View key={item.id} style={styles.row}>
            <FavouriteCard favouriteRestaurant={item} />
          </View>
        )}
        empty={
          <EmptyState
            picture={noFavourites}
            title={t('noFavourites.title')}
            text={t('noFavourites.subtitle')}
            button={{
              label: t('noFavourites.cta'),
              onPress: () => navigation.navigate('ExploreRestaurants'),
            }}
          />
        }
        errorText={t('favourites.failedToLoad')}
        retryText={t('favourites.retry')}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16 },
  row: { marginBottom: 12 },
});
