/*
 * Settles one identification by trying up to two recognisers in turn. Settings, store values and
 * the start time are first gathered into one `Run`, which both recognisers receive. The connection
 * is read twice: first to decide whether the classifier is tried, then to decide whether the
 * server can be asked. A classifier without data does not end the attempt, since its reason
 * travels on to the server call.
 */
import { logEvent } from '@/analytics/log-event';
import { getState } from '@/core/app-store';
import { customQueryError } from '@/core/query-errors';
import { getUserIdForProviders } from '@/core/user-id-for-providers';
import { getConnection } from '@/platform/connectivity';
import { identificationConfigs } from '../config';
import { IdentificationErrorCodes, IdentificationType } from '../constants';
import { VerdletSDKService } from '../on-device/verdlet-sdk-service';
import { identifyOnDevice } from './identify-on-device';
import { identifyOnServer, type ServerRequest } from './identify-on-server';
import type { IdentificationRequest, Outcome, Run } from './run';

const ON_DEVICE_PROVIDER = 2;

/** Recognises what the photos show: a plant by the classifier on the device where that is wanted, all else by the server. */
export async function identify(request: IdentificationRequest, ask: ServerRequest): Promise<Outcome> {
  const { type, identityProvider } = request;
  const { identification, remoteConfig } = getState();
  const { onDeviceModelEnabled, maxPremiumOfflineIdentificationCount } = remoteConfig.values;
  const isPlant = type === IdentificationType.PLANT;
  const startedAt = Date.now();
  // The store is read before the first `await`, so a reset while the recognisers work does not
  // change what this run reports. Spreading `false` adds nothing, so `apiType` is left out unless
  // a plant is asked for.
  const run: Run = {
    ...request,
    isQuickIdentify: identification.isQuickIdentify,
    captureSource: identification.captureSource,
    userId: getUserIdForProviders(),
    described: {
      featureType: identificationConfigs[type].featureTypeEnum,
      on_device_model_enabled: String(onDeviceModelEnabled),
      ...(isPlant && { apiType: String(identityProvider) }),
    },
    requestId: `${type}_${startedAt}`,
    startedAt,
  };

  const before = await getConnection();
  // Only an explicit `false` counts as offline. An unknown state leaves the choice to the provider
  // setting.
  const isClassifierWanted = before.isConnected === false || identityProvider === ON_DEVICE_PROVIDER;
  const usesClassifier =
    isPlant && onDeviceModelEnabled && isClassifierWanted && VerdletSDKService.isAvailable();
  logEvent('process_started', run.described);

  let fallbackReason: string | undefined;
  if (usesClassifier) {
    // With a limit of 3, the counts 0, 1 and 2 pass and 3 is refused. The refusal ends the run
    // without asking the server, even when there is a connection.
    if (identification.offlineIdentificationCount >= maxPremiumOfflineIdentificationCount) {
      return {
        error: customQueryError(
          'Premium offline identification limit reached',
          IdentificationErrorCodes.PREMIUM_OFFLINE_IDENTIFICATION_LIMIT_REACHED,
        ),
      };
    }
    const answer = await identifyOnDevice(run, before.type);
    if ('data' in answer) return answer;
    fallbackReason = answer.fallbackReason;
  }

  // The classifier took its time: the connection may have come or gone meanwhile.
  const now = await getConnection();
  // A mushroom without a connection also ends here, with the plain network error, as it has no
  // fallback reason.
  if (now.isConnected === false) {
    return {
      error: fallbackReason
        ? customQueryError(
            'Offline identification failed',
            IdentificationErrorCodes.SDK_CLASSIFICATION_FAILED,
          )
        : customQueryError('No network connection', IdentificationErrorCodes.IDENTIFY_ERROR),
    };
  }
  return identifyOnServer(run, ask, now.type, fallbackReason);
}
