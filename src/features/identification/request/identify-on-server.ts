import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { logEvent } from '@/analytics/log-event';
import { dispatch } from '@/core/app-store';
import { ensureUser } from '@/core/identity/account-change';
import { Credit } from '@/core/identity/credit';
import { readCredits } from '@/core/identity/endpoints';
import { type CustomQueryError, customQueryError } from '@/core/query-errors';
import { lng } from '@/core/translations';
import { incrementUserReviewProcessCount } from '@/features/account/review/slice';
import { getConnection } from '@/platform/connectivity';
import { appendFile } from '@/platform/files';
import { identificationConfigs } from '../config';
import { IdentificationErrorCodes, IdentificationType } from '../constants';
import type { IdentificationAnswer } from '../schemas';
import { setIdentificationSource, setSdkReferenceImages } from '../slice';
import { latency, type Outcome, type Run } from './run';

export type ServerRequest = (
  args: FetchArgs,
) =>
  | PromiseLike<{ data?: unknown; error?: FetchBaseQueryError }>
  | { data?: unknown; error?: FetchBaseQueryError };

/** Which service the server should ask about a plant, by `apiType`; it chooses by itself when none is named. */
const PROVIDERS: Partial<Record<number, string>> = { 0: 'plantid', 1: 'plantnet' };

/** Three photos take their time on a poor line, in milliseconds. */
const UPLOAD_TIMEOUT = 180_000;

export async function identifyOnServer(
  run: Run,
  ask: ServerRequest,
  networkStatus: string,
  fallbackReason?: string,
): Promise<Outcome> {
  const { type, described, requestId } = run;
  const { responseScheme } = identificationConfigs[type];
  const fallback = fallbackReason && { sdk_fallback_reason: fallbackReason };
  const about = { ...described, request_id: requestId, identification_source: 'backend' };

  try {
    dispatch(setIdentificationSource('backend'));
    dispatch(setSdkReferenceImages([]));
    await ensureUser();
    const refusal = await checkCredit(run);
    if (refusal) return { error: refusal };

    const upload = await buildUpload(run);
    logEvent('process_requested', {
      ...about,
      ...fallback,
      session_id: run.userId ?? undefined,
      capture_source: run.captureSource ?? undefined,
      network_status: networkStatus,
    });
    const answer = await ask(upload);
    if (!answer.data) {
      return {
        error: customQueryError(
          'No identification result data has been found',
          IdentificationErrorCodes.NO_IDENTIFICATION_DATA,
        ),
      };
    }

    const data: IdentificationAnswer = await responseScheme.parseAsync(withListOfResults(answer.data));
    dispatch(incrementUserReviewProcessCount());
    // Nothing recognised is an answer too, and has no id.
    const id = data.data[0]?.id;
    logEvent('process_complete', {
      ...about,
      status: 'success',
      latency_ms: latency(run),
      network_status: networkStatus,
      ...(type === IdentificationType.DISEASE && { disease_id: id }),
      ...(type === IdentificationType.PLANT && { plant_id: id }),
    });
    return { data };
  } catch (error) {
    logEvent('process_complete', {
      ...about,
      ...fallback,
      status: 'error',
      latency_ms: latency(run),
      error_type: IdentificationErrorCodes.IDENTIFY_ERROR,
      network_status: (await getConnection()).type,
    });
    return { error: customQueryError(IdentificationErrorCodes.IDENTIFY_ERROR, error) };
  }
}

const isQuickPlant = ({ type, isQuickIdentify }: Run) => isQuickIdentify && type === IdentificationType.PLANT;

/** Why the balance, asked for anew, doesn't pay for this identification; nothing when it does. */
async function checkCredit(run: Run): Promise<CustomQueryError | undefined> {
  const credits = await readCredits();
  if (!credits) {
    return customQueryError('No credit data has been found', IdentificationErrorCodes.NO_CREDIT_DATA);
  }

  const needed = isQuickPlant(run)
    ? Credit.CONTEXT_MENU_IDENTIFY
    : identificationConfigs[run.type].creditType;
  const credit = credits.find(({ creditType }) => creditType === needed);
  if (!credit) {
    return customQueryError(
      'No identification data has been found',
      IdentificationErrorCodes.NO_IDENTIFICATION_CREDIT_DATA,
    );
  }
  if (credit.balance === 0) {
    return customQueryError('No daily credit remaining', IdentificationErrorCodes.NO_DAILY_CREDIT_REMAINING);
  }
}

async function buildUpload(run: Run): Promise<FetchArgs> {
  const { images, type, identityProvider } = run;
  const body = new FormData();
  for (const [index, { rescaledPhotoURL }] of images.entries()) {
    await appendFile(body, 'images', {
      uri: rescaledPhotoURL,
      name: `image${index}.jpg`,
      type: 'image/jpeg',
    });
  }
  const provider = type === IdentificationType.PLANT ? PROVIDERS[identityProvider] : undefined;
  return {
    url: `${identificationConfigs[type].url}?locale=${lng}${isQuickPlant(run) ? '&contextMenuIdentify=true' : ''}`,
    method: 'POST',
    body,
    timeout: UPLOAD_TIMEOUT,
    headers: provider ? { 'X-IDENTIFY-PROVIDER': provider } : {},
  };
}

/** Some kinds are answered with the one record itself. */
function withListOfResults(answer: unknown) {
  const { data } = answer as { data?: unknown };
  return data instanceof Object && !Array.isArray(data) ? { ...(answer as object), data: [data] } : answer;
}
