/*
 * Shows the warehouses of the selected city as numbered markers and as a list, and stores the one
 * that the customer confirms. The choice lives in a `Shared` value that markers, rows and the
 * `Confirm` footer all receive, so they stay in step. Choosing changes just that value and moves
 * the map. The store is written when `Confirm` is pressed, so going back without confirming leaves
 * the earlier selection as it was.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { MapView } from '@/core/platform/MapView';
import { regionAround } from '@/core/platform/regionAround';
import { Shared, useShared } from '@/core/platform/Shared';
import type { MapHandle } from '@/core/platform/types';
import { setHelpStoreDetails } from '@/core/store/helpStoreSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { ErrorState } from '@/core/ui/ErrorState';
import { ExpressPage } from '@/core/ui/ExpressPage';
import { Icon } from '@/core/ui/Icon';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { getInitialRegion } from '@/core/utils/initialRegion';
import { useAppNavigation } from '@/core/utils/routes';
import { pointOf } from './components/warehousePoint';
import { NoWarehouses } from './components/warehouses/NoWarehouses';
import type { WarehouseChoice } from './components/warehouses/useIsChosen';
import { WarehouseMarker } from './components/warehouses/WarehouseMarker';
import { ROW_HEIGHT, WarehouseRow } from './components/warehouses/WarehouseRow';
import { useGetNearbyWarehousesQuery } from './requestApi';
import type { RuvoTandleWarehouse } from './types';

/** Chooses the collection point that receives the parcel, on the map or in the list. */
export function RuvoTandlePickWarehouse() {
  const t = useTranslate();
  const { selectedCityId, selectedWarehouseId } = useAppSelector(({ helpStore }) => helpStore);
  // Created once, starting from the stored id, so an earlier choice is marked when the screen
  // opens again. This component does not subscribe to it; `Confirm` does so through `useShared`.
  const [choice] = useState(() => new Shared(selectedWarehouseId));
  const query = useGetNearbyWarehousesQuery(selectedCityId);
  const warehouses = query.data ?? [];
  // An error while earlier data is still there does not count as failure, so the list stays
  // usable.
  const hasFailed = query.isError && !query.data;
  const map = useRef<MapHandle>(null);
  const list = useRef<FlashListRef<RuvoTandleWarehouse>>(null);
  const [region] = useState(() => getInitialRegion([]));
  const [isMapReady, setIsMapReady] = useState(false);

  // Fits the map to the warehouses once both the data and the map are ready, whichever comes last.
  // It depends on `query.data` and not on `warehouses`, which is a new empty array on each render
  // without data. The cleanup cancels a waiting fit when the data changes or the screen closes.
  useEffect(() => {
    // Warehouses without a usable point are left out: of three with one such, two are fitted. With
    // no points left there is nothing to fit.
    const points = query.data?.map(pointOf).filter((point) => point !== null) ?? [];
    if (points.length === 0 || !isMapReady) return;
    const timer = setTimeout(() => map.current?.fitTo(points, PADDING), FIT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [query.data, isMapReady]);

  // Used directly by the rows. A warehouse without a point can still be chosen, and the map then
  // stays where it is.
  function choose(warehouse: RuvoTandleWarehouse) {
    choice.set(warehouse.id);
    const point = pointOf(warehouse);
    if (point) map.current?.moveTo(regionAround(point), 450);
  }

  // A marker may belong to a row that is out of sight, so the list follows. `indexOf` compares by
  // identity, which works because the markers are built from this same array. The view position of
  // 0.2 leaves the row near the top with a little of the list above it.
  function chooseOnMap(warehouse: RuvoTandleWarehouse) {
    choose(warehouse);
    const index = warehouses.indexOf(warehouse);
    list.current?.scrollToIndex({ index, viewPosition: 0.2, animated: true });
  }

  // The order of the checks matters. A failed query also leaves `warehouses` empty, so failure has
  // to be tested before emptiness, or the customer would read that there are no warehouses and get
  // no retry.
  function renderList() {
    if (query.isLoading)
      return <ActivityIndicator size="large" color={colors.primary} style={styles.loader} />;
    if (hasFailed) {
      return <ErrorState message="Failed to load collection points" onRetry={query.refetch} />;
    }
    if (warehouses.length === 0) return <NoWarehouses />;
    return (
      <FlashList
        ref={list}
        data={warehouses}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <WarehouseRow warehouse={item} number={index + 1} choice={choice} onChoose={choose} />
        )}
      />
    );
  }

  return (
    <ExpressPage
      title={t('ruvoTandle.pickWarehouse.title')}
      description={t('ruvoTandle.pickWarehouse.subtitle')}
    >
      <View style={styles.map}>
        <MapView ref={map} region={region} onReady={() => setIsMapReady(true)} showsUser>
          {warehouses.map((warehouse, index) => {
            // The marker's number comes from the full list, including warehouses without a point.
            // If the second of three has none, the map shows 1 and 3, matching the rows.
            const point = pointOf(warehouse);
            return (
              point && (
                <WarehouseMarker
                  key={warehouse.id}
                  warehouse={warehouse}
                  at={point}
                  number={index + 1}
                  choice={choice}
                  onChoose={chooseOnMap}
                />
              )
            );
          })}
        </MapView>
        {!isMapReady && <ActivityIndicator color={colors.primary} style={StyleSheet.absoluteFill} />}
      </View>
      {!hasFailed && (
        <View style={styles.listHeader}>
          <Icon name="warehouse" size={20} color={colors.primary} />
          <CustomText style={styles.count}>
            {query.isLoading
              ? t('ruvoTandle.pickWarehouse.loading')
              : t('ruvoTandle.pickWarehouse.nearbyCount', { count: warehouses.length })}
          </CustomText>
        </View>
      )}
      <View style={styles.list}>{renderList()}</View>
      <Confirm choice={choice} warehouses={warehouses} />
    </ExpressPage>
  );
}

/**
 * Subscribes to the choice on its own, so the footer can follow it without the map and list being
 * rendered by their parent.
 */
function Confirm({ choice, warehouses }: { choice: WarehouseChoice; warehouses: RuvoTandleWarehouse[] }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const chosenId = useShared(choice);
  // The id is looked up in the current list. A stored id from another city finds nothing, and the
  // button stays disabled with the prompt to select.
  const chosen = warehouses.find(({ id }) => id === chosenId);

  function confirm() {
    if (!chosen) return;
    // Both coordinates become null together when there is no point. This overwrites those of an
    // earlier choice, which would otherwise be kept next to the new address.
    const { latitude, longitude } = pointOf(chosen) ?? { latitude: null, longitude: null };
    dispatch(
      setHelpStoreDetails({
        selectedCollectionPoint: chosen.address,
        selectedWarehouseId: chosen.id,
        latitude,
        longitude,
      }),
    );
    navigation.goBack();
  }

  return (
    <ScreenFooter
      primaryLabel={t(chosen ? 'ruvoTandle.pickWarehouse.confirm' : 'ruvoTandle.pickWarehouse.selectPrompt')}
      disabled={!chosen}
      onPrimaryPress={confirm}
    />
  );
}

/**
 * Counted from the moment when data and map are both ready, and started anew if either changes.
 */
const FIT_AFTER_MS = 600;
const PADDING = { top: 80, right: 60, bottom: 80, left: 60 };

/**
 * The list takes the height left by the map and header, but at least that of one row.
 */
const styles = StyleSheet.create({
  map: { height: '42%' },
  listHeader: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  count: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  list: { flex: 1, minHeight: ROW_HEIGHT },
  loader: { marginTop: 32 },
});
