import { type Dispatch, isRejectedWithValue, type Middleware } from '@reduxjs/toolkit';
import type { FetchBaseQueryMeta, QueryStartReason } from '@reduxjs/toolkit/query';
import { type EventParams, logEvent } from '@/analytics/log-event';
import { getAppState } from '@/platform/app-state';
import { type Connection, getConnection } from '@/platform/connectivity';
import { crashlytics } from '@/platform/crash-reports';
import type { RootState } from '../app-store';
import { showLostConnection } from '../show-failure';
import { withinTime } from '../within-time';
import { EXCLUDED_PATHNAMES, IGNORED_ERROR_CODES } from './constants';
import { truncateAnalyticsValue } from './event-values';
import { isMarkedQuiet, isOfNoPage } from './quiet-requests';
import { detectSchemaIssues, formatSchemaIssues } from './schema-issues';
import { type MaintenanceError, setMaintenanceMode } from './slice';

/** A facility that never answers must not keep the failure from being reported. */
const LONGEST_WAIT = 3000;

const OWN_RECORDS = /\/(my-garden|identify\/history|user\/delete)\b/;

type FailedCall = {
  payload: {
    status?: number | string;
    error?: string;
    message?: string;
    data?: unknown;
    originalStatus?: number;
  };
  meta: {
    requestId: string;
    arg: { type: string; endpointName: string; queryCacheKey?: string; startReason?: QueryStartReason };
    baseQueryMeta?: FetchBaseQueryMeta;
  };
};

const isFailedCall = (action: unknown): action is FailedCall =>
  isRejectedWithValue(action) &&
  'endpointName' in Object(action.meta.arg) &&
  action.payload instanceof Object;

/**
 * Reports every failed call of the server, and covers the application when the server seems to be down.
 * The failure itself goes on at once: held back, it would look to those who await the call like no failure at all.
 */
export const queryFailureLogger: Middleware<object, RootState> =
  ({ getState, dispatch }) =>
  (next) =>
  (action) => {
    if (isFailedCall(action)) {
      report(action, getState(), dispatch).catch((error) =>
        console.error('Error reporting a failed request', error),
      );
    }
    return next(action);
  };

/** Calls that read every answer as a success find the server's refusals unreadable; they are reported as refusals. */
function withRefusal(call: FailedCall): FailedCall {
  const { originalStatus = 200, data } = call.payload;
  return originalStatus >= 200 && originalStatus < 300
    ? call
    : { ...call, payload: { status: originalStatus, originalStatus, data } };
}

async function report(failed: FailedCall, { analytics, user, api }: RootState, dispatch: Dispatch) {
  // Asked before anything is waited for: the mark goes with the request.
  if (isNoNews(failed, api)) return;
  const isQuiet = isOwnAffair(failed);
  const isMissed = isAskedFor(failed) && hasNoAnswer(failed);
  const keepsPage = isOfNoPage(failed.meta.requestId) || isChangeOfUser(failed);
  const call = withRefusal(failed);
  const connection = await withinTime(getConnection(), LONGEST_WAIT);
  // Such as a hotel's Wi-Fi before its login: the offline page opens only without a connection.
  if (isMissed && connection?.isConnected && connection.isInternetReachable === false) {
    showLostConnection();
  }
  if (IGNORED_ERROR_CODES.includes(call.payload.data)) return;

  const error = describe(call, connection, analytics.currentPathname, user.userId);
  logEvent('request_failed', toEventParams(error), 'all');
  await withinTime(crashlytics.setAttributes(toCrashAttributes(call, error)), LONGEST_WAIT);
  crashlytics.recordError(new Error(error.errorMessage ?? ''), 'rtkQueryError');

  if (isQuiet) return;
  const isExcluded = EXCLUDED_PATHNAMES.has(analytics.currentPathname ?? '');
  if (analytics.onboardingComplete && connection?.isInternetReachable === true && !isExcluded) {
    const { requestId, arg } = call.meta;
    const { startedTimeStamp: calledAt } =
      api.queries[arg.queryCacheKey ?? ''] ?? api.mutations[requestId] ?? {};
    dispatch(setMaintenanceMode({ isInMaintenance: true, error, keepsPage, calledAt }));
  }
}

/** Whether the application asked again by itself, for what fails as before: nothing has happened since. */
function isNoNews({ payload, meta }: FailedCall, { queries }: RootState['api']) {
  const before: FailedCall['payload'] | undefined = queries[meta.arg.queryCacheKey ?? '']?.error;
  if (!before || !isMarkedQuiet(meta.requestId)) return false;
  return (['status', 'originalStatus', 'error', 'message'] as const).every(
    (detail) => before[detail] === payload[detail],
  );
}

/** Whether nobody waits for it any more, or ever did: a notice would take away what the user is busy with. */
function isOwnAffair({ meta: { requestId, arg, baseQueryMeta } }: FailedCall) {
  // Phones tell a request that ran out of time from one that broke off only by its signal.
  const ranOutOfTime = arg.type === 'query' && baseQueryMeta?.request.signal.aborted;
  // Android cuts the connections of an application that was left (see `withRetryOnReturn`).
  const wasCutOff = getAppState() === 'background' && !baseQueryMeta?.response;
  return isMarkedQuiet(requestId) || arg.startReason === 'invalidation' || ranOutOfTime || wasCutOff;
}

/** Whether the user wanted it, and is still there to hear of its failure. */
const isAskedFor = ({ meta: { requestId, arg } }: FailedCall) =>
  !isOfNoPage(requestId) && arg.startReason !== 'invalidation' && getAppState() !== 'background';

/** An exception, which has no status, comes from before the request: a token that could not be renewed. */
const hasNoAnswer = ({ payload: { status = 'FETCH_ERROR' } }: FailedCall) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';

/** Whether the user wanted to change something of their own, in place of seeing something of the server's. */
function isChangeOfUser({ meta }: FailedCall) {
  const { method, url } = meta.baseQueryMeta?.request ?? {};
  return method !== 'GET' && OWN_RECORDS.test(url ?? '');
}

function describe(
  { payload, meta }: FailedCall,
  connection: Connection | undefined,
  currentPathname: string | null,
  userId: string | null,
): MaintenanceError {
  // An exception has a message where the other failures have an error text.
  const message = payload.error ?? payload.message;
  const issues = detectSchemaIssues(message);
  const { request, response } = meta.baseQueryMeta ?? {};
  const isExpensive = connection?.isConnected == null ? null : connection.isConnectionExpensive;
  const ofItsKind: MaintenanceError =
    meta.arg.type === 'mutation'
      ? { data: payload.data, originalStatus: toText(payload.originalStatus) }
      : { endpoint: request?.url, requestMethod: request?.method, responseStatus: toText(response?.status) };

  return withoutAbsent({
    networkType: connection?.type,
    isBackground: String(getAppState() === 'background'),
    isSchemaError: String(issues !== undefined),
    currentPathname: currentPathname ?? undefined,
    errorMessage: issues ? formatSchemaIssues(issues) : message,
    isConnectionExpensive: toText(isExpensive),
    xUserId: userId ?? undefined,
    status: payload.status,
    rtkEndpoint: meta.arg.endpointName,
    ...ofItsKind,
  });
}

/** Analytics takes no records, such as the body of a refusal. */
const toEventParams = ({ data, ...error }: MaintenanceError): EventParams =>
  Object.fromEntries(
    Object.entries(withoutAbsent({ ...error, data: toText(data) })).map(([name, value]) => [
      name,
      truncateAnalyticsValue(value),
    ]),
  );

function toCrashAttributes({ payload, meta }: FailedCall, error: MaintenanceError): Record<string, string> {
  const { request, response } = meta.baseQueryMeta ?? {};
  return withoutAbsent({
    networkType: error.networkType ?? '',
    isBackground: error.isBackground,
    isSchemaError: error.isSchemaError,
    currentPathname: error.currentPathname ?? '',
    errorMessage: error.errorMessage,
    rtkEndpoint: error.rtkEndpoint,
    status: toText(payload.status),
    originalStatus: toText(payload.originalStatus),
    requestMethod: request?.method,
    responseStatus: toText(response?.status),
    errorCode: toText(payload.data),
    isConnectionExpensive: error.isConnectionExpensive,
  }) as Record<string, string>;
}

function toText(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined;
  if (value instanceof Error) return value.message;
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

const withoutAbsent = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as Values;
