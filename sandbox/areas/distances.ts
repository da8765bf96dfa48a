import { call } from '../core/calls';
import { shownDistance } from '../core/places';

type Points = { userLat: number; userLng: number; restLat: number; restLng: number };

call<Points>('POST /address/getDistanceFromRest', 'guest', ({ body }) => {
  const { userLat, userLng, restLat, restLng } = body;
  return { distance: shownDistance({ lat: userLat, lng: userLng }, { lat: restLat, lng: restLng }) };
});
