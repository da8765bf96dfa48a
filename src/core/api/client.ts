import axios, {
  type AxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { DEV, DEV_URL, FPX_DEV_URL, FPX_PROD_URL, PROD_URL } from '@/core/config/settings';
import { storage } from '@/core/platform/storage';
import { onUserChange } from '@/core/store/currentUser';
import type { User } from '@/core/store/records';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';
import { Refusal } from './Refusal';
import type { ApiResponse, RequestFailure } from './types';

declare module 'axios' {
  interface AxiosRequestConfig {
    /**
     * Marks a retry after a new token was fetched, and that fetch itself. When it is refused too, the request
     * fails.
     */
    retried?: boolean;
    /** Used instead of the stored token, by a sign-in that is not finished yet. */
    token?: string;
    /** In which session the request was sent. None while nobody was signed in. */
    session?: number;
    /** Refusals do not reject: the caller only looks at the reply's `data`. */
    anyStatus?: boolean;
  }
}

type FailureReport = { url?: string; method?: string; status?: number; data?: unknown };
type FailureReporter = (message: string, details: FailureReport) => void;

let reportFailure: FailureReporter = () => {};

/**
 * Reporting a failure is a request too. Importing the reporter here would make a cycle, so it is handed in.
 */
export function setFailureReporter(reporter: FailureReporter): void {
  reportFailure = reporter;
}

/** Online banking. Unlike `api` it sends no language header and reports no failures. */
export const fpxApi = axios.create({
  baseURL: DEV ? `${FPX_DEV_URL}/api` : `${FPX_PROD_URL}/v1`,
  timeout: 30000,
  headers: { Accept: 'application/json' },
});
fpxApi.interceptors.request.use(addToken);
forgetWhoLeft(fpxApi);
fpxApi.interceptors.response.use(undefined, async (error: AxiosError) => {
  const repeated = await repeatWithNewToken(fpxApi, error);
  if (repeated) return repeated;
  throw failureOf(error);
});

/**
 * The main backend. A refusal rejects with a `Refusal`; a failed request rejects with the reply's body, or
 * with a `RequestFailure` when there is none.
 */
export const api: AxiosInstance = axios.create({
  baseURL: DEV ? `${DEV_URL}/api` : `${PROD_URL}/v1`,
  timeout: 60000,
  headers: { Accept: 'application/json', language: 'en' },
});
api.interceptors.request.use(addToken);
api.interceptors.request.use(addLanguage);
forgetWhoLeft(api);
api.interceptors.response.use(withoutRefusal, async (error: AxiosError) => {
  const repeated = await repeatWithNewToken(api, error);
  if (repeated) return repeated;
  const { config, response } = error;
  if (!config?.url?.includes('/logs/add')) {
    const { url, method } = config ?? {};
    reportFailure(error.message, { url, method, status: response?.status, data: response?.data });
  }
  print(describe(error));
  throw failureOf(error);
});

function withoutRefusal(response: AxiosResponse<ApiResponse | null>): AxiosResponse {
  const { data: reply, config } = response;
  // A network in between may answer in the backend's place, with a page of its own.
  if (reply && typeof reply !== 'object') throw reply;
  if (reply?.status !== 'OK' && !config.anyStatus) throw new Refusal(reply ?? { status: '', data: null });
  return response;
}

/** Counts the changes of user: who comes back starts a new session. */
let sessions = 0;
onUserChange(() => {
  sessions += 1;
  renewal = undefined;
});

const never = new Promise<never>(() => {});
const hasLeft = ({ session }: AxiosRequestConfig) => session !== undefined && session !== sessions;

/**
 * Once a user has signed out, no answer to them arrives any more. So whatever they had begun ends there: it neither
 * speaks to the next user nor goes on in their name.
 */
function forgetWhoLeft(client: AxiosInstance): void {
  // Of those that change requests, the last one added runs first, before anything is read from the storage.
  client.interceptors.request.use((config) => {
    config.session ??= store.getState().auth.user ? sessions : undefined;
    return config;
  });
  client.interceptors.response.use(
    (response) => (hasLeft(response.config) ? never : response),
    (error: AxiosError) => (error.config && hasLeft(error.config) ? never : Promise.reject(error)),
  );
}

async function addToken(config: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> {
  const token = config.token ?? (await readStored<string>('token'));
  if (token) config.headers.set('Authorization', `Bearer ${token}`);
  if (config.data instanceof FormData) config.headers.setContentType(formContentType);
  return config;
}

async function addLanguage(config: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> {
  const language = await readStored<string>('APP_LANGUAGE');
  if (language) config.headers.set('language', language);
  return config;
}

/** Browsers set a form's content type with its boundary themselves; phones only add the boundary. */
const formContentType = typeof document === 'undefined' ? 'multipart/form-data' : false;

/** When the storage fails, requests are sent without the value. */
function readStored<Value>(key: string): Promise<Value | null> {
  return storage.getValue<Value>(key).catch(() => null);
}

type TokenReply = { status: string; token?: string };

export async function requestToken(
  id: number,
  email: string,
  options?: { anyStatus: boolean },
): Promise<TokenReply> {
  return (await askForToken(id, email, options)).data;
}

function askForToken(id: number, email: string, options?: AxiosRequestConfig) {
  const body = { id, email, role: 'user' };
  return api.post<TokenReply>('/settings/token/refreshToken', body, { ...options, retried: true });
}

/** The backend renews even an expired token, but none of a deleted account. */
export async function isAccountDeleted({ id, email }: User): Promise<boolean> {
  const validateStatus = (code: number) => code === 200 || code === 401;
  return (await askForToken(id, email, { anyStatus: true, validateStatus })).status === 401;
}

/** Once, for a request whose token was refused. */
async function repeatWithNewToken(
  client: AxiosInstance,
  { config, response }: AxiosError,
): Promise<AxiosResponse | undefined> {
  const isRefused = response?.status === 401 || response?.status === 403;
  if (!config || !isRefused || config.retried || config.token) return undefined;
  const token = await tokenInsteadOf(config.headers.get('Authorization'));
  if (hasLeft(config)) return never;
  return token ? client.request({ ...config, retried: true, token }) : undefined;
}

let renewal: Promise<string | undefined> | undefined;

/** Requests that are refused together need only one new token. */
async function tokenInsteadOf(refused: unknown): Promise<string | undefined> {
  const token = await readStored<string>('token');
  if (token && refused !== `Bearer ${token}`) return token;
  renewal ??= renewToken().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

/** A new token for the stored user, or nothing when another user has signed in meanwhile. */
async function renewToken(): Promise<string | undefined> {
  try {
    const user = await readStored<User>('user');
    if (!user) return undefined;
    const { status, token } = await requestToken(user.id, user.email, { anyStatus: true });
    const current = await readStored<User>('user');
    if (current?.id !== user.id) return undefined;
    if (token && status === 'OK') await storage.keepValue('token', token);
    return token;
  } catch {
    return undefined;
  }
}

function failureOf(error: AxiosError): unknown {
  return error.response?.data || (error satisfies RequestFailure);
}

function describe({ code, message, response }: AxiosError): string {
  if (response?.status === 401) return 'Unauthorized - Redirect to login';
  if (response?.status === 404) return 'API endpoint not found';
  if (response?.status === 500) return 'Server error';
  if (response) return `API error ${response.status}`;
  if (code === 'ERR_NETWORK' || /Network Error|network request failed/.test(message)) {
    return 'Network error detected - No internet connection';
  }
  if (code === 'ECONNABORTED' || message.includes('timeout')) {
    return 'Request timeout - Connection too slow or server not responding';
  }
  return `Network/Connection error: ${message || code}`;
}
