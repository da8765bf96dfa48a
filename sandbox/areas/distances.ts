import { call } from '../core/calls';
import { distanceInKm } from '../core/places';

type Points = { userLat: number; userLng: number; restLat: number; restLng: number };

call<Points>('POST /address/getDistanceFromRest', 'guest', ({ body }) => {
  const { userLat, userLng, restLat, restLng } = body;
  const km = distanceInKm({ lat: userLat, lng: userLng }, { lat: restLat, lng: restLng });
  return { distance: Number(km.toFixed(2)) };
});
