import { act, create } from 'react-test-renderer';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { storage } from '@/core/platform/storage';
import { App } from '@/shell/App';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { type RootRoutes, rootScreens } from '@/shell/navigation/rootRoutes';
import { startSandbox } from '../sandbox/server';

type Node = string | { type: string; children: Node[] | null };

/** What a screen needs to know. */
const params: { [Name in keyof RootRoutes]?: RootRoutes[Name] } = {
  MenuItemDetails: { id: 4201 },
  OTPVerification: { phoneNumber: '+60123456789' },
  Restaurant: { id: 42 },
  RestaurantDetails: { id: 42 },
  RestaurantInfo: { id: 42 },
  VoucherDetails: { id: 3 },
};

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let app: { toJSON(): Node | Node[] | null; unmount(): void };
const complaints = jest.spyOn(console, 'error');

beforeAll(async () => {
  sandbox = await startSandbox();
  api.defaults.baseURL = `${sandbox.url}/v1`;
  // A phone names no type where nothing is sent.
  api.defaults.headers.post['Content-Type'] = 'application/json';
  const { data: user } = await api.post(`${sandbox.url}/__sandbox/customers`, { like: 8 });
  await storage.setValue('isFirstLaunch', false);
  await storage.setValue('appCountryCode', 'MY');
  await storage.setValue('token', user['auth-token']);
  await storage.setValue('user', user);
  await act(async () => {
    app = create(<App />);
  });
  while (!navigationRef.isReady()) await pause(50);
}, 60_000);

afterAll(async () => {
  await act(async () => app.unmount());
  queryClient.clear();
  await sandbox.close();
});

test.each(Object.keys(rootScreens) as (keyof RootRoutes)[])(
  '%s',
  async (name) => {
    complaints.mockClear();
    await act(async () => navigationRef.resetRoot({ index: 0, routes: [{ name, params: params[name] }] }));
    do await pause(100);
    while (queryClient.isFetching() > 0);

    expect(complaints).not.toHaveBeenCalled();
    expect(looseTexts(app.toJSON())).toEqual([]);
  },
  30_000,
);

function pause(ms: number): Promise<void> {
  return act(() => new Promise((resolve) => setTimeout(resolve, ms)));
}

/** A phone closes the app when a text stands outside a text component. */
function looseTexts(node: Node | Node[] | null, parent = ''): string[] {
  if (Array.isArray(node)) return node.flatMap((child) => looseTexts(child, parent));
  if (typeof node === 'string') return parent === 'Text' ? [] : [node];
  return node ? looseTexts(node.children, node.type) : [];
}
