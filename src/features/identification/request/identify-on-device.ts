import { logEvent } from '@/analytics/log-event';
import { dispatch } from '@/core/app-store';
import { IdentificationErrorCodes } from '../constants';
import { VerdletSDKService } from '../on-device/verdlet-sdk-service';
import { type IdentificationAnswer, PostPlantIdentificationResponseScheme } from '../schemas';
import {
  incrementOfflineIdentificationCount,
  setIdentificationSource,
  setSdkPlantDetail,
  setSdkReferenceImages,
} from '../slice';
import { latency, type Run } from './run';

/** The classifier's answer, or why the server should be asked instead. */
export async function identifyOnDevice(
  run: Run,
  networkStatus: string,
): Promise<{ data: IdentificationAnswer } | { fallbackReason: string }> {
  try {
    const photo = run.images[0]?.rescaledPhotoURL;
    const precheckFailure = await VerdletSDKService.getPrecheckFailure(photo);
    if (precheckFailure || !photo) return { fallbackReason: precheckFailure ?? 'sdk_missing_image_uri' };

    const result = await VerdletSDKService.identifyPlant(photo);
    if (!result.success) {
      const { isLowConfidence, error } = result;
      const reason = isLowConfidence === true ? 'sdk_low_confidence' : error;
      return { fallbackReason: reason || IdentificationErrorCodes.SDK_CLASSIFICATION_FAILED };
    }

    const data = await PostPlantIdentificationResponseScheme.parseAsync({
      success: true,
      time: new Date().toISOString(),
      data: [result.identifiedPlant],
    });
    dispatch(setIdentificationSource('on_device'));
    dispatch(setSdkReferenceImages(result.referenceImages));
    dispatch(setSdkPlantDetail(result.sdkPlantDetail));
    dispatch(incrementOfflineIdentificationCount());
    logEvent('process_complete', {
      ...run.described,
      status: 'success',
      request_id: run.requestId,
      identification_source: 'on_device',
      latency_ms: latency(run),
      network_status: networkStatus,
      sdk_confidence: result.confidence?.toString(),
      sdk_processing_time_ms: result.processingTimeMs?.toString(),
    });
    return { data };
  } catch {
    return { fallbackReason: IdentificationErrorCodes.SDK_CLASSIFICATION_FAILED };
  }
}
