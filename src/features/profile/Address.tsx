import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import noAddress from '@/assets/visuals/noAddress.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { IsInFront } from '@/core/platform/IsInFront';
import { setAddMode, setEditMode } from '@/core/store/addressSlice';
import { setLocation } from '@/core/store/authSlice';
import { setCheckoutDetails } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { useAppDispatch } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { PagedList } from '@/core/ui/PagedList';
import { Press } from '@/core/ui/Press';
import { SearchBar } from '@/core/ui/SearchBar';
import { SwipeRow } from '@/core/ui/SwipeRow';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useSearchText } from '@/core/utils/useSearchText';
import { forgetIfDeleted, useDeliveryAddress, useGetAddressesQuery, useUpdateAddress } from './addressesApi';
import { AddressCard } from './components/address/AddressCard';
import { AddressCardSkeleton } from './components/address/AddressCardSkeleton';
import { CurrentLocationRow } from './components/address/CurrentLocationRow';
import { useAddressDeletion } from './components/address/useAddressDeletion';
import type { SavedAddress } from './types';

/** The customer's saved addresses. What a press does depends on the screen that opened the list. */
export function Address() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const {
    openFromProfile = true,
    openFromCheckout,
    showCurrentLocationOption = false,
  } = useParams('Address');
  const userId = useUserId();
  const { text, searchText, changeText } = useSearchText();
  const search = { userId, search_text: searchText };
  const query = useGetAddressesQuery(search);
  const deliveryAddress = useDeliveryAddress(search);
  const updateAddress = useUpdateAddress();
  const { askToDelete } = useAddressDeletion();
  // Again after an address was added: its button was where a card is now.
  const isReadable = useIsReadable(useContext(IsInFront));

  const isGuest = userId === GUEST_ID;
  const hasSearch = !isGuest && (query.isLoading || query.records.length > 0 || text !== '');

  function deliverTo({ id, lat, lng, address, contactName, contactPhone, noteToRider }: SavedAddress) {
    // Ignores a second tap while the screen is closing.
    if (!navigation.isFocused()) return;
    if (openFromCheckout) {
      const userAddress = { addressId: id, address, contactName, contactPhone, lat, lng, noteToRider };
      dispatch(setCheckoutDetails({ order: openFromCheckout, userAddress }));
    } else {
      const update = { addressId: id, isSelected: true, userId } as const;
      updateAddress.mutateAsync(update).catch(() => forgetIfDeleted({ addressId: id, lat, lng }, userId));
      dispatch(setLocation({ lat, lng, tempLocation: address }));
    }
    navigation.goBack();
  }

  function add() {
    dispatch(setAddMode());
    navigation.navigate('PickAddress');
  }

  function edit(address: SavedAddress) {
    dispatch(setEditMode());
    navigation.navigate('AddressDetails', { address });
  }

  /** What a card can do here. */
  const actionsFor = (address: SavedAddress) => ({
    address,
    onPress: openFromCheckout || !openFromProfile ? () => deliverTo(address) : undefined,
    isHeld: !isReadable,
    onEdit: openFromCheckout ? undefined : () => edit(address),
  });

  return (
    <Container>
      <Header heading={t('address.deliveryAddress')} showBackIcon onBackPress={navigation.goBack} />
      {hasSearch && (
        <SearchBar
          autoCapitalize="words"
          placeholder={t('address.searchPlaceholder')}
          value={text}
          onChangeText={changeText}
        />
      )}
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        header={
          <View style={styles.header}>
            {showCurrentLocationOption && <CurrentLocationRow />}
            {query.isLoading && <AddressCardSkeleton deliveryAddress />}
            {deliveryAddress && <AddressCard {...actionsFor(deliveryAddress)} deliveryAddress />}
            {query.records.length > 0 && (
              <CustomText role="heading" style={styles.caption}>
                {t('address.savedAddress')}
              </CustomText>
            )}
          </View>
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <SwipeRow
              itemId={item.id}
              action={{
                label: t('addressCard.delete'),
                icon: 'trash-can-outline',
                onPress: (closeRow) => askToDelete(item, { onCancel: closeRow }),
              }}
              actionStyle={styles.delete}
              actsWhenOpen
            >
              <AddressCard {...actionsFor(item)} />
            </SwipeRow>
          </View>
        )}
        skeleton={<AddressCardSkeleton />}
        empty={
          <EmptyState
            picture={noAddress}
            title={t(searchText ? 'address.noAddressFoundHeading' : 'address.noSavedAddressHeading')}
            text={t(searchText ? 'address.noAddressFoundSubtitle' : 'address.noSavedAddressSubtitle')}
          />
        }
        errorText={t('address.failedToLoad')}
        retryText={t('address.tapToRetry')}
        contentContainerStyle={styles.list}
      />
      {!isGuest && (
        <Press
          aria-label={t('addressDetails.titleAdd')}
          onPress={add}
          style={[commonStyles.fabButton, { marginBottom: bottom }]}
        >
          <Icon name="plus" size={28} color={colors.white} />
        </Press>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  // Lets the user scroll the last card clear of the button.
  list: { paddingBottom: 104 },
  header: { paddingTop: 12 },
  caption: {
    marginTop: 20,
    marginBottom: 12,
    marginHorizontal: 16,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes.lg,
  },
  row: { marginBottom: 12 },
  delete: { marginRight: 16, borderRadius: borderRadius.xl },
});
