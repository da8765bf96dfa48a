import { call } from '../core/calls';
import { receive } from '../core/realtime';

/** Nothing reads these reports; a test finds them among the received requests. */
call('POST /logs/add', 'anyone', () => null);
receive('REST_CLICK_TRAFFIC_LOG', () => {});
