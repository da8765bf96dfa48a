import { act, create } from 'react-test-renderer';
import type { WebPageProps } from '@/core/platform/types';

jest.mock('@/core/config/platformVariant', () => ({ platformVariant: 'android', systemVersion: 34 }));

const mockOpenLink = jest.fn(async (_address: string) => {});
jest.mock('@/core/platform/links', () => ({ openLink: mockOpenLink }));

type Events = Record<string, (event: object) => unknown>;
let mockEvents: Events = {};
const mockLoad = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView(events: Events) {
    mockEvents = events;
    jest.requireActual('react').useEffect(mockLoad, []);
    return null;
  },
}));

const { WebPage } = jest.requireActual<typeof import('@/core/platform/WebPage')>('@/core/platform/WebPage');

const bank = 'https://bank.example/pay';
const returnPage = 'https://api.example.com/v1/fpx/return?fpx_txnStatus=00';

const heard = { shouldLoad: jest.fn(), onLoadEnd: jest.fn(), onError: jest.fn(), onMessage: jest.fn() };

beforeEach(() => jest.clearAllMocks());

function open(props: WebPageProps) {
  act(() => void create(<WebPage {...heard} {...props} />));
}

/** What Android tells with each event. */
function facts(url: string, loading = false) {
  return { target: 7, url, loading, title: 'Bank', canGoBack: true, canGoForward: false };
}

test('the page to which the bank returns is asked about, and its messages carry its address', () => {
  open({ html: '<form></form>' });
  heard.shouldLoad.mockReturnValue(false);
  expect(mockEvents.onShouldStartLoadWithRequest({ ...facts(returnPage), lockIdentifier: 3 })).toBe(false);
  expect(heard.shouldLoad).toHaveBeenCalledWith(returnPage);

  const say = (origin: string) => mockEvents.onMessage({ nativeEvent: { ...facts(origin), data: 'paid' } });
  mockEvents.onLoadStart({ nativeEvent: facts(returnPage, true) });
  say('https://api.example.com');
  // Such as an advertisement within the page.
  say('https://api.example');
  expect(heard.onMessage.mock.calls).toEqual([
    ['paid', returnPage],
    ['paid', 'https://api.example'],
  ]);
});

test('a page that changes its address by itself has loaded', () => {
  open({ url: bank });
  mockEvents.onLoadStart({ nativeEvent: facts(bank, true) });
  expect(heard.onLoadEnd).not.toHaveBeenCalled();
  mockEvents.onLoadStart({ nativeEvent: facts(`${bank}#2`) });
  expect(heard.onLoadEnd).toHaveBeenCalledWith(`${bank}#2`);
});

test.each([
  ['mailto:help@bank.example', 'mailto:help@bank.example'],
  ['intent://pay?id=1#Intent;package=com.bank;scheme=bankapp;end', 'bankapp://pay?id=1'],
  ['about:blank', undefined],
])('the link %s opens %s', (address, opened) => {
  open({ url: bank });
  expect(mockEvents.onShouldStartLoadWithRequest(facts(address))).toBe(!opened);
  expect(mockOpenLink.mock.calls).toEqual(opened ? [[opened]] : []);
});

test.each([
  ['a page', { url: bank }, 2, 0],
  ['a payment', { html: '<form></form>', loadsOnce: true }, 1, 1],
])('%s that the system has ended', (_what, props, loads, errors) => {
  open(props);
  act(() => void mockEvents.onRenderProcessGone({ nativeEvent: { ...facts(bank), didCrash: false } }));
  expect(mockLoad).toHaveBeenCalledTimes(loads);
  expect(heard.onError).toHaveBeenCalledTimes(errors);
});
