import { useQuery } from '@tanstack/react-query';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import newPin from '@/assets/visuals/newPin.png';
import userPin from '@/assets/visuals/userPin.png';
import { borderRadius, colors, SCREEN_WIDTH } from '@/core/config/theme';
import { MapLine, MapMarker, MapView } from '@/core/platform/MapView';
import type { MapHandle, Point } from '@/core/platform/types';
import { CourierCard } from '@/core/ui/CourierCard';
import { commonStyles } from '@/core/ui/commonStyles';
import { getInitialRegion } from '@/core/utils/initialRegion';
import { toPoint } from '@/core/utils/points';
import { useAppNavigation } from '@/core/utils/routes';
import type { FoodOrder } from '@/features/checkout/types';
import { routeQuery } from '../routeApi';
import { MultipleStopsModal } from './MultipleStopsModal';
import { RiderOnMap, useRiderPosition } from './RiderOnMap';
import { StopsPill } from './StopsPill';
import { AcceptedStatusCard } from './statusCards/AcceptedStatusCard';
import { PickedStatusCard } from './statusCards/PickedStatusCard';
import { HEADER_HEIGHT } from './TopBar';
import type { Arrival } from './useArrival';

const CARD_WIDTH = SCREEN_WIDTH - 32;
const CARD_HEIGHT = (CARD_WIDTH * 269) / 794;
const PIN: [number, number] = [40, 40];
/** Space between the route and what covers the map. */
const ROOM = 50;
const PILL_HEIGHT = 54;
const NO_ROUTE: Point[] = [];

/**
 * The map with the rider, from the moment a rider has taken the order. Before and after, `StatusView` is
 * shown.
 */
export function MapTrackView({ order, arrival }: { order: FoodOrder; arrival: Arrival }) {
  const { id, status, restaurantInfo, userInfo, riderInfo } = order;
  const restaurant = toPoint(restaurantInfo);
  const customer = toPoint(userInfo);
  const rider = toPoint(riderInfo) ?? restaurant;
  const riderPosition = useRiderPosition(id, rider);
  const isPicked = status === 'rider_picked';
  const stopsCount = riderInfo?.pickedOrderCount ?? 0;

  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const [region] = useState(() =>
    getInitialRegion([restaurant, customer, toPoint(riderInfo)].filter((point) => point !== undefined)),
  );
  const [isMapReady, setIsMapReady] = useState(false);
  const route = useRouteInView(map, isMapReady, restaurant, customer);
  const [areStopsShown, setAreStopsShown] = useState(false);

  return (
    <View style={commonStyles.flex}>
      <View style={commonStyles.flex}>
        <MapView ref={map} region={region} onReady={() => setIsMapReady(true)} rotates>
          {route.length > 0 && <MapLine points={route} color={colors.primary} width={4} />}
          {restaurant && <MapMarker at={restaurant} image={newPin} size={PIN} testID="restaurant" />}
          {customer && <MapMarker at={customer} image={userPin} size={PIN} testID="customer" />}
          {rider && <RiderOnMap position={riderPosition} profileImage={riderInfo?.profileImage} />}
        </MapView>
        <View style={styles.overMap}>
          {isPicked && stopsCount > 1 && (
            <StopsPill stopsCount={stopsCount} onPress={() => setAreStopsShown(true)} />
          )}
          {isPicked ? (
            <PickedStatusCard {...arrival} cardWidth={CARD_WIDTH} cardHeight={CARD_HEIGHT} />
          ) : (
            <AcceptedStatusCard
              title="Heading to restaurant"
              cardWidth={CARD_WIDTH}
              cardHeight={CARD_HEIGHT}
            />
          )}
        </View>
      </View>
      {riderInfo && (
        <View style={[styles.panel, { paddingBottom: Math.max(bottom, 16) }]}>
          <View style={styles.handle} />
          <CourierCard
            name={riderInfo.name}
            photo={riderInfo.profileImage}
            details={[`Vehicle Plate ${riderInfo.vehicleNumber ?? ''}`]}
            rating={riderInfo.avgRating ?? 0}
            phoneNumber={riderInfo.phoneNumber}
            unreadCount={riderInfo.pendingChatReadCount ?? 0}
            onChat={() => navigation.navigate('OrderChat', { orderId: id })}
          />
        </View>
      )}
      <MultipleStopsModal
        visible={areStopsShown}
        stopsCount={stopsCount}
        onClose={() => setAreStopsShown(false)}
      />
    </View>
  );
}

/** Moves the map to the route once, or to its ends if there is none. After that the customer moves it. */
function useRouteInView(
  map: RefObject<MapHandle | null>,
  isMapReady: boolean,
  from?: Point,
  to?: Point,
): Point[] {
  const { top } = useSafeAreaInsets();
  const { data: route = NO_ROUTE, isFetched } = useQuery(routeQuery(from, to));
  const ends = [from, to].filter((point) => point !== undefined);

  const showRoute = useEffectEvent(() =>
    map.current?.fitTo(route.length > 0 ? route : ends, {
      top: top + HEADER_HEIGHT + ROOM,
      right: ROOM,
      bottom: CARD_HEIGHT + PILL_HEIGHT + ROOM,
      left: ROOM,
    }),
  );
  useEffect(() => {
    if (!isFetched || !isMapReady) return;
    const timer = setTimeout(() => showRoute(), 1000);
    return () => clearTimeout(timer);
  }, [isFetched, isMapReady]);

  return route;
}

const styles = StyleSheet.create({
  overMap: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 16,
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  panel: {
    paddingTop: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 12px ${colors.black}14`,
  },
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginBottom: 12,
    backgroundColor: colors.line,
    borderRadius: borderRadius.full,
  },
});
