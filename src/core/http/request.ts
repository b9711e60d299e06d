import axios, { type AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { AppStorage } from '../AppStorage';
import { config } from '../config';
import { DeviceInfo } from '../DeviceInfo';
import { events } from '../events';
import { surroundings } from '../surroundings';
import { checkNetwork } from './networkReturn';
import { pendingRequestKey, pendingRequests } from './PendingRequests';
import type { ReplyEnvelope, RequestOptions } from './RequestOptions';
import { expireSession } from './sessionExpiry';
import { writeCount } from './writeCount';
import { writeNumbers } from './writeNumbers';

const TIMEOUT = 15000;
const DUPLICATE = '重复请求，已取消';
const SESSION_EXPIRED = -401;
const TIMED_OUT = 408;

/** These conversations are judged by their caller, whatever code the server gives them. */
const ANSWERED_WHOLE = '/conversation/private/create';

export const isExpiredSession = (error: unknown) => (error as ReplyEnvelope | undefined)?.code === SESSION_EXPIRED;

/** The server has answered, and will not do it; what was lost or late may have been done. */
export const isRefusal = (error: unknown) => {
  const { errorMsg, code } = (error ?? {}) as ReplyEnvelope;
  return Boolean(errorMsg) && code !== TIMED_OUT;
};

/** A refused duplicate: the first call is still under way and will bring the result. */
export const isRefusedDuplicate = (error: unknown) =>
  axios.isCancel(error) && (error as { message?: string }).message === DUPLICATE;

/**
 * Where an equal call is still under way, asks when that one has ended: its answer may be older than what made the caller
 * ask. Of several calls all have ended by then, or they would refuse each other. There is no answer when nobody wants it
 * any more.
 */
export async function askAfterEqual<T>(
  ask: () => Promise<T>,
  isWanted: () => boolean,
  isQuiet = false,
): Promise<T | undefined> {
  while (isWanted()) {
    const { answer, ended } = pendingRequests.watch(ask, isQuiet);
    try {
      return await answer;
    } catch (error) {
      if (!isRefusedDuplicate(error)) throw error;
      await Promise.all([(error as { first?: Promise<void> }).first, ended()]);
    }
  }
}

/**
 * For what a page can do without. A refused duplicate counts as refused, so that the page asks again; and a page that is
 * brought up to date keeps what it has when the answer is lost.
 */
export function orElse<T, Other>(answer: Promise<T>, other: Other) {
  const isQuiet = pendingRequests.isQuiet();
  return answer.catch((error) => {
    if (isRefusedDuplicate(error) || (isQuiet && !isRefusal(error))) throw error;
    return other;
  });
}

/** For what a page shows side by side: `undefined` for each request that has failed. Only where all have, this fails, too. */
export async function whatCame<Answers extends unknown[]>(
  answers: [...{ [Index in keyof Answers]: Promise<Answers[Index]> }],
): Promise<{ [Index in keyof Answers]: Answers[Index] | undefined }> {
  const came = await Promise.all(answers.map((answer) => orElse(answer, undefined)));
  if (came.every((answer) => answer === undefined)) await Promise.all(answers);
  return came as { [Index in keyof Answers]: Answers[Index] | undefined };
}

function headersOf({ headers = {}, noToken }: RequestOptions, token: string | null): Record<string, string> {
  return {
    Version: `V${DeviceInfo.version}`,
    Brand: `V${DeviceInfo.brand}`,
    SystemName: `V${DeviceInfo.systemName}`,
    SystemVersion: `V${DeviceInfo.systemVersion}`,
    region: AppStorage.get('region') ?? '',
    regionCode: AppStorage.get('regionCode') ?? '',
    RequestSource: 'vave_app',
    ...(token && !noToken ? { Authorization: `Bearer ${token}` } : {}),
    ...headers,
  };
}

function baseOf({ baseUrl, urlType }: RequestOptions, region: string) {
  if (baseUrl) return baseUrl;
  if (urlType === config.URL_TYPE_COMMON) return config.getCommonDomain();
  return config.getDomain(region)?.API ?? '';
}

/** Absent values are left out, lists repeat their key, records travel as JSON text. */
function queryText(params: object) {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(params)) {
    if (value === undefined || value === null) continue;
    if (Array.isArray(value)) for (const item of value) query.append(`${key}[]`, String(item));
    else query.append(key, typeof value === 'object' ? JSON.stringify(value) : String(value));
  }
  return query.toString();
}

function failedReply(error: AxiosError): ReplyEnvelope {
  if (error.code === 'ECONNABORTED' || error.code === 'ETIMEDOUT') return { code: TIMED_OUT, errorMsg: '请求超时' };
  const { name, message } = error;
  return { name, message, status: error.response?.status } as ReplyEnvelope;
}

function codeOf(reply: ReplyEnvelope) {
  if (!('code' in reply)) return reply.Success ? 0 : -1;
  // Neither null nor an empty text says that it went well, though both would count as 0.
  return reply.code === 0 ? 0 : Number(reply.code || -1);
}

/**
 * What comes as null is absent, its name too, so that one default holds for both; a null in a list is a gap, and stays.
 * Records are built anew, which is faster than `delete`.
 */
function dropNulls<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(dropNulls) as T;
  const kept = {} as T;
  for (const name in value) {
    if (value[name] !== null) kept[name] = dropNulls(value[name]);
  }
  return kept;
}

/** The envelope; a gateway's page or an empty body tells as little as no answer at all. */
function envelopeOf<T>({ data: reply }: AxiosResponse<ReplyEnvelope<T>>) {
  const isRecord = typeof reply === 'object' && reply !== null && !Array.isArray(reply);
  if (!isRecord) throw new axios.AxiosError('The reply is no record', axios.AxiosError.ERR_BAD_RESPONSE);
  if (reply.data) reply.data = dropNulls(reply.data);
  if (reply.Data) reply.Data = dropNulls(reply.Data);
  return reply;
}

/** Every call to the back end: resolves with the business data, null where there is none, and rejects with the reply. */
export async function request<T>(options: RequestOptions): Promise<T> {
  const isQuiet = pendingRequests.isQuiet();
  const method = (options.method ?? 'get').toLowerCase();
  const hasBody = method === 'post' || method === 'put';
  const token = AppStorage.get('UserToken');
  const headers = headersOf(options, token);
  const baseURL = baseOf(options, headers.region);

  const key =
    options.source || method === 'get' || options.isNotCheckRequest
      ? null
      : pendingRequestKey(baseURL, options.url, method, hasBody ? options.params : undefined);
  if (key && !pendingRequests.add(key)) {
    throw Object.assign(new axios.CanceledError(DUPLICATE), { first: pendingRequests.ended(key) });
  }
  const writeKey = options.isWrite ? pendingRequestKey(baseURL, options.url, method, options.params) : key;
  const number =
    writeKey && !pendingRequests.isWatching() ? writeNumbers.numberOf(baseURL + options.url, writeKey) : undefined;

  const isWrite = Boolean(number || options.isWrite);
  const isUsersWrite = isWrite && !options.isSilent && !(options.params instanceof FormData);

  const call: AxiosRequestConfig = {
    baseURL,
    url: options.url,
    method,
    headers: number ? { ...headers, RequestId: number } : headers,
    timeout: options.timeout ?? TIMEOUT,
    cancelToken: options.source?.token,
    paramsSerializer: { serialize: queryText },
    ...(hasBody ? { data: options.params ?? {} } : { params: options.params }),
  };
  const endLoading = options.isShowLoading && !isQuiet ? surroundings.showLoading() : undefined;

  let reply: ReplyEnvelope<T>;
  try {
    reply = envelopeOf(await axios.request<ReplyEnvelope<T>>(call));
    if (number) writeNumbers.answered(baseURL + options.url);
  } catch (error) {
    if (axios.isCancel(error)) throw error;
    if (writeKey && number) writeNumbers.lost(baseURL + options.url, writeKey, number);
    checkNetwork();
    reply = failedReply(error as AxiosError) as ReplyEnvelope<T>;
  } finally {
    if (isUsersWrite) writeCount.add();
    if (key) pendingRequests.remove(key);
    endLoading?.();
  }

  if (options.isUploadFile && reply.Id) return reply as T;
  if (options.url === ANSWERED_WHOLE) return reply as T;

  const code = codeOf(reply);
  if (code === 0) return ('Data' in reply ? reply : (reply.data ?? null)) as T;

  const message = config.HTTP_STATE_MSG[code] ?? reply.errorMsg ?? reply.Msg;
  if (code === SESSION_EXPIRED) {
    // The message server knows its users by a token of its own, which ends with the session.
    const session = headers.Authorization?.replace('Bearer ', '') ?? (headers.token ? token : null);
    expireSession(session, message ?? '');
    throw reply;
  }
  if (isUsersWrite && isRefusal(reply)) events.emit('WriteRefused');
  if (!options.isSilent && !isQuiet) surroundings.showError(message || '服务器异常');
  if (options.needResponse) return -1 as T;
  throw reply;
}

type SendOptions = Omit<RequestOptions, 'url' | 'method' | 'params'>;

/** Sends something: an equal call is refused while this one is under way. */
export const post = <Reply = void>(url: string, params: object = {}, options?: SendOptions) =>
  request<Reply>({ ...options, url, method: 'post', params });

/** Reads what is asked for by a POST: two equal calls may run at once. */
export const read = <Reply>(url: string, params: object = {}, options?: SendOptions) =>
  post<Reply>(url, params, { ...options, isNotCheckRequest: true });
