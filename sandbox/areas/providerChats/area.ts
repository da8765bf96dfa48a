import { call } from '../../core/calls';

call('GET /service/provider/conversations/getUnReadChatCounts', 'guest', () => ({ count: 0 }));
