import { call } from '../core/calls';
import { receive } from '../core/realtime';

/** Reports are not stored; tests find them among the received requests. */
call('POST /logs/add', 'anyone', () => null);
receive('REST_CLICK_TRAFFIC_LOG', () => {});
