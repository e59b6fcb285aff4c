import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { connectionLost, Failure, kindOf } from '@/core/failure';
import { steadyNow } from '@/core/steadyNow';
import i18n from '@/i18n/i18n';
import { config } from '@/platform/appConfig';
import { appState } from '@/platform/appState';
import { connectivity } from '@/platform/connectivity';
import { deviceInfo } from '@/platform/deviceInfo';
import { localNotifications } from '@/platform/localNotifications';
import { platformName } from '@/platform/os';
import { dropNulls } from './dropNulls';
import { unreadableResponse } from './failures';
import { contentTypeOf, handleRequestData, jsonToURLEncoded } from './formEncoding';
import { hasDotSegment, type Path } from './path';
import { sendRequest } from './sendRequest';

export interface CallApiOptions extends Omit<RequestInit, 'headers' | 'body'> {
  token?: string;
  data?: unknown;
  params?: object;
  headers?: Record<string, string>;
  /** Default: the service's own API. */
  baseUrl?: string;
  /** For a GET that does more than read: it is not repeated. */
  isOnce?: boolean;
}

export type CallApi = typeof callApi;

/** What the request function needs of the application state; the store hands it in when it is created. */
interface StoreAccess {
  dispatch: (action: Action) => void;
  isHeartbeatActive: () => boolean;
  currentToken: () => string | undefined;
}

let store: StoreAccess = {
  dispatch: () => {},
  isHeartbeatActive: () => false,
  currentToken: () => undefined,
};

export function connectApi(access: StoreAccess) {
  store = access;
}

const SIGN_OUT_QUIET_PERIOD = 5000;
let quietUntil = 0;

/** The account is about to go, and every other request will be refused: nobody has to be told. */
export function expectSignOut() {
  quietUntil = steadyNow() + SIGN_OUT_QUIET_PERIOD;
}

/** Several requests usually meet the expired session together; they sign the user out once. */
function forceSignOut() {
  const isQuiet = steadyNow() < quietUntil;
  expectSignOut();
  if (isQuiet) return;
  localNotifications.clearAll();
  const text = i18n.t('common.logout');
  store.dispatch({ type: types.LOGOUT_SUCCESS });
  store.dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text } });
}

/** Waits for the connection to come back; at most one such loop runs. */
async function heartbeatDisconnect() {
  if (store.isHeartbeatActive()) return;
  const report = (heartbeat: boolean, connected: boolean) =>
    store.dispatch({ type: types.UPDATE_HEARTBEAT_DISCONNECT, payload: { heartbeat, connected } });
  report(true, false);
  do {
    await new Promise(next => setTimeout(next, config.network.disconnectHeartbeat));
  } while (!(await connectivity.isInternetReachable().catch(() => false)));
  report(false, true);
}

function parse(text: string): unknown {
  try {
    return text === '' ? '' : JSON.parse(text);
  } catch {
    throw unreadableResponse();
  }
}

function isAuthenticationError(body: unknown) {
  return (body as { error?: { type?: string } } | null)?.error?.type === 'AuthenticationError';
}

interface Received {
  status: number;
  text: string;
}

async function receive(url: string, request: RequestInit): Promise<Received> {
  const response = await sendRequest(url, request);
  const { status } = response;
  // What a failing service or its gateway writes is of no use.
  if (status >= 500) return { status, text: '' };
  const text = await response.text().catch(() => {
    throw connectionLost();
  });
  return { status, text };
}

function responseOf(url: string, token: string | undefined, { status, text }: Received): unknown {
  if (status >= 500) throw unreadableResponse();
  const body = parse(text);
  if (status < 400) return dropNulls(body);
  // A late response to a token that was renewed or signed out meanwhile says nothing about the present session.
  const isOutdated = token !== store.currentToken();
  if (token && isAuthenticationError(body) && (isOutdated || !url.includes('/d/'))) {
    if (!isOutdated) forceSignOut();
    throw undefined;
  }
  throw body;
}

/**
 * Sends one request; whatever arrives after the time-out has no effect at all. The request ends with it: an Android
 * phone sends five at a time, and those that wait for ever would let no other leave.
 */
function exchange(url: string, token: string | undefined, request: RequestInit): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const attempt = new AbortController();
    const { signal } = attempt;
    const timer = setTimeout(() => {
      reject(new Failure('lost', i18n.t('common.noInternetConnection')));
      attempt.abort();
    }, config.network.fetchTimeout);
    receive(url, { ...request, signal })
      .then(received => !signal.aborted && resolve(responseOf(url, token, received)))
      .catch(reject)
      .finally(() => clearTimeout(timer));
  });
}

async function send<Result>(
  method: string,
  path: Path,
  { token, data, params, headers, baseUrl = config.urls.mobileApi, isOnce, ...request }: CallApiOptions,
): Promise<Result> {
  const written = String(path);
  if (hasDotSegment(written)) throw new Failure('refused', i18n.t('common.errorOccured'));
  const isConnected = await connectivity.isConnected();
  store.dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: isConnected });
  if (!isConnected) {
    void heartbeatDisconnect();
    throw new Failure('unsent', 'No network');
  }
  const allHeaders: Record<string, string> = {
    'content-type': contentTypeOf(written),
    source: 'mobile',
    appName: 'com.torvane.Lumora',
    appVersion: deviceInfo.appVersion,
    // Android sends no request with other letters in a header, and some makers name their phones in such.
    deviceModel: deviceInfo.model.replace(/[^ -~]/g, ''),
    devicePlatform: platformName,
    devicePlatformVersion: String(deviceInfo.platformVersion),
    ...headers,
  };
  if (token) allHeaders.Authorization = `Bearer ${token}`;
  const body =
    data === undefined || data === null ? undefined : handleRequestData(allHeaders['content-type'], data);
  const query = params ? `?${jsonToURLEncoded(params)}` : '';
  return exchange(baseUrl + written + query, token, {
    method,
    headers: allHeaders,
    body,
    ...request,
  }) as Promise<Result>;
}

/**
 * The one road to the service. Every status from 500 on is a failure, whatever its body says.
 *
 * A phone that puts the application to sleep breaks off what is under way. No page asks again by itself then, since the
 * phone was never offline: what only reads is sent once more.
 */
export async function callApi<Result = unknown>(
  method: string,
  path: Path,
  options: CallApiOptions = {},
): Promise<Result> {
  let wasLeft = false;
  const unsubscribe = appState.subscribe(status => {
    wasLeft ||= status === 'background';
  });
  try {
    return await send<Result>(method, path, options);
  } catch (failure) {
    const isRepeatable = method === 'GET' && !options.isOnce;
    if (!wasLeft || !isRepeatable || kindOf(failure) !== 'lost') throw failure;
  } finally {
    unsubscribe();
  }
  return send<Result>(method, path, options);
}
