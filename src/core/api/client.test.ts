import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { storage } from '@/core/platform/storage';
import { clearUser, setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { api, fpxApi, setFailureReporter } from './client';
import { Refusal } from './Refusal';
import { get } from './requests';

type Reply = { status: number; data?: unknown };
type Answer = Reply | 'no network';

const RENEWAL = '/settings/token/refreshToken';
const renewed = { status: 200, data: { status: 'OK', token: 'new' } };
const refused = { status: 401, data: { status: 'ERROR', message: 'Expired' } };
const fine = { status: 200, data: { status: 'OK' } };
const fineWith = (data: unknown) => ({ status: 200, data: { status: 'OK', data } });

let sent: { path?: string; token: unknown; language: unknown }[];
let reports: unknown[][];

/** Answers the requests to a path in turn, and repeats the last answer. */
function backend(answers: Record<string, Answer[]>, meanwhile = async (_path?: string) => {}) {
  const adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const { url = '', headers } = config;
    sent.push({ path: url, token: headers.get('Authorization'), language: headers.get('language') });
    await meanwhile(url);
    const queue = answers[url];
    const answer = queue.length > 1 ? queue.shift() : queue[0];
    if (!answer || answer === 'no network') throw new AxiosError('Network Error', 'ERR_NETWORK', config, {});
    const response = { statusText: '', headers: {}, config, data: undefined, ...answer };
    if (answer.status < 300) return response;
    throw new AxiosError(`Status ${answer.status}`, 'ERR_BAD_REQUEST', config, {}, response);
  };
  api.defaults.adapter = adapter;
  fpxApi.defaults.adapter = adapter;
}

beforeEach(async () => {
  sent = [];
  reports = [];
  setFailureReporter((...report) => reports.push(report));
  localStorage.clear();
  await storage.setValue('token', 'old');
  await storage.setValue('user', { id: 7, email: 'aina@example.com' });
});

test('requests carry the stored token, and the chosen language on the main client only', async () => {
  backend({ '/x': [fine] });
  await api.get('/x');
  await storage.setValue('APP_LANGUAGE', 'ms');
  await api.get('/x');
  await fpxApi.get('/x');
  await storage.removeItem('token');
  await api.get('/x');
  expect(sent.map(({ language }) => language)).toEqual(['en', 'ms', undefined, 'ms']);
  expect(sent.map(({ token }) => token)).toEqual(['Bearer old', 'Bearer old', 'Bearer old', undefined]);
});

test.each<[string, Answer[], Answer[], string[], unknown, number]>([
  ['is renewed once', [refused, fine], [renewed], ['/x', RENEWAL, '/x'], { status: 'OK' }, 0],
  ['stays refused', [refused], [renewed], ['/x', RENEWAL, '/x'], refused.data, 1],
  ['cannot be renewed', [refused], [refused], ['/x', RENEWAL], refused.data, 2],
])('a refused token that %s', async (_case, answers, renewals, paths, outcome, reported) => {
  backend({ '/x': answers, [RENEWAL]: renewals });
  const body = await api.get('/x').then(
    ({ data }) => data,
    (failure) => failure,
  );
  expect(body).toEqual(outcome);
  expect(sent.map(({ path }) => path)).toEqual(paths);
  expect(reports).toHaveLength(reported);
});

test("a refused token is renewed for the banks' calls too", async () => {
  backend({ '/x': [refused, fine], [RENEWAL]: [renewed] });
  expect((await fpxApi.post('/x', {})).data).toEqual({ status: 'OK' });
  expect(sent.map(({ path, token }) => [path, token])).toEqual([
    ['/x', 'Bearer old'],
    [RENEWAL, 'Bearer old'],
    ['/x', 'Bearer new'],
  ]);
});

test('a token renewed for a user who has left meanwhile is neither stored nor used', async () => {
  const nextUser = async (path?: string) => {
    if (path !== RENEWAL) return;
    await storage.setValue('user', { id: 8 });
    await storage.setValue('token', 'of 8');
  };
  backend({ '/x': [refused], [RENEWAL]: [renewed] }, nextUser);
  await expect(api.get('/x')).rejects.toEqual(refused.data);
  expect(await storage.getValue('token')).toBe('of 8');
  expect(sent).toHaveLength(2);
});

test.each<[string, Answer]>([
  ['a reply', fine],
  ['an expired token', refused],
  ['a lost connection', 'no network'],
])(
  'who has signed out hears nothing of %s, not even once they are back, and nothing more is sent for them',
  async (_case, answer) => {
    const aina = { id: 7, email: 'aina@example.com', name: 'Aina' };
    store.dispatch(setUser(aina));
    backend({ '/x': [answer, fine], [RENEWAL]: [renewed] }, async () => {
      store.dispatch(setUser({ id: 8, email: 'ben@example.com', name: 'Ben' }));
      store.dispatch(setUser(aina));
    });
    const heard = jest.fn();
    api.post('/x', {}).then(heard, heard);
    await new Promise((resolve) => setTimeout(resolve));
    expect(heard).not.toHaveBeenCalled();
    expect(sent).toHaveLength(1);
    store.dispatch(clearUser());
  },
);

test.each<[string, 'getValue' | 'keepValue', string[]]>([
  ['the token is read', 'getValue', ['/x']],
  ['a new token is stored', 'keepValue', ['/x', RENEWAL]],
])('who signs out while %s hears nothing either', async (_when, access, paths) => {
  store.dispatch(setUser({ id: 7, email: 'aina@example.com', name: 'Aina' }));
  backend({ '/x': [refused, fine], [RENEWAL]: [renewed] });
  jest.spyOn(storage, access).mockImplementationOnce(async () => {
    store.dispatch(clearUser());
    return null as never;
  });
  const heard = jest.fn();
  api.post('/x', {}).then(heard, heard);
  await new Promise((resolve) => setTimeout(resolve));
  expect(heard).not.toHaveBeenCalled();
  expect(sent.map(({ path }) => path)).toEqual(paths);
});

test('requests that are refused together get one new token, also one whose answer takes longer', async () => {
  const slowly = async (path?: string) => {
    if (path === '/slow') await new Promise((resolve) => setTimeout(resolve, 50));
  };
  backend({ '/x': [refused, refused, fine], '/slow': [refused, fine], [RENEWAL]: [renewed] }, slowly);
  await Promise.all(['/x', '/x', '/slow'].map((path) => api.get(path)));
  expect(sent.filter(({ path }) => path === RENEWAL)).toHaveLength(1);
  expect(sent.filter(({ token }) => token === 'Bearer new')).toHaveLength(3);
});

const no = { status: 'ERROR', message: 'Closed.', data: null };
const yes = { status: 'OK', data: { id: 1 } };

test.each<[string, Reply, { anyStatus?: boolean }, unknown]>([
  ['a reply', { status: 200, data: yes }, {}, yes],
  ['a reply without a status', { status: 200, data: { id: 1 } }, {}, { refused: { id: 1 } }],
  ['an empty reply', { status: 200, data: '' }, {}, { refused: '' }],
  ['a reply that is null', { status: 200, data: null }, {}, { refused: { status: '', data: null } }],
  ['a list with an empty row', fineWith([null, 1]), {}, fineWith([1]).data],
  [
    'a page with an empty row',
    fineWith({ records: [null, 1], total: 2 }),
    {},
    fineWith({ records: [1], total: 2 }).data,
  ],
  ['a refusal', { status: 200, data: no }, {}, { refused: no }],
  ['a refusal where only the data counts', { status: 200, data: no }, { anyStatus: true }, no],
  ['a page of the network in between', { status: 200, data: '<html>' }, { anyStatus: true }, '<html>'],
  ['an HTTP error', { status: 400, data: no }, { anyStatus: true }, no],
])('%s', async (_case, answer, options, outcome) => {
  backend({ '/x': [answer] });
  const result = await get('/x', options).catch((failure) =>
    failure instanceof Refusal ? { refused: failure.reply } : failure,
  );
  expect(result).toEqual(outcome);
  expect(sent).toHaveLength(1);
  expect(reports).toHaveLength(answer.status === 400 ? 1 : 0);
});

test('a failure is reported once, but not one of the log itself', async () => {
  backend({ '/x': [{ status: 500, data: '' }], '/logs/add': ['no network'] });
  await expect(api.post('/x', {})).rejects.toMatchObject({ response: { status: 500 } });
  await expect(api.post('/logs/add', {})).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  expect(reports).toEqual([['Status 500', { url: '/x', method: 'post', status: 500, data: '' }]]);
});
