import { logEvent } from '@/analytics/log-event';
import type { PlantDetailContent } from '@/features/catalogue/plant/schemas';
import { getClassifier, type SDKClassificationResult, type SDKDescription } from '@/platform/classifier';
import { crashlytics } from '@/platform/crash-reports';
import type { PlantIdentification } from '../schemas';
import { mapSDKDescriptionToIdentifiedPlant, mapSDKDescriptionToPlantDetail } from './map-description';

type SDKIdentifyResult = { referenceImages: string[]; confidence?: number; processingTimeMs?: number } & (
  | { success: true; identifiedPlant: PlantIdentification; sdkPlantDetail: PlantDetailContent }
  | { success: false; isLowConfidence?: boolean; error?: string }
);

let isInitializationLogged = false;

/** The classifier that recognises plants without the server. Only the question whether it is ready may fail. */
export const VerdletSDKService = {
  isAvailable: () => getClassifier() !== null,

  isReady: async () => (await getClassifier()?.isReady()) ?? false,

  /** Why the classifier can't be used on this image, or null. */
  async getPrecheckFailure(uri?: string) {
    logInitialization();
    if (!uri) return 'sdk_missing_image_uri';
    if (!VerdletSDKService.isAvailable()) return 'sdk_unavailable';
    return (await VerdletSDKService.isReady()) === true ? null : 'sdk_not_ready';
  },

  async classifyImage(uri: string): Promise<SDKClassificationResult> {
    const classifier = getClassifier();
    if (!classifier) return { success: false, error: 'VerdletSDK is not available on this platform' };
    try {
      return await classifier.classifyImage(uri);
    } catch (error) {
      return { success: false, error: error instanceof Error ? error.message : 'Unknown SDK error' };
    }
  },

  async getPlantDescription(cmsId: number): Promise<SDKDescription | null> {
    try {
      return (await getClassifier()?.getPlantDescription(cmsId)) ?? null;
    } catch (error) {
      crashlytics.recordError(toError(error), 'VerdletSDK.getPlantDescription');
      return null;
    }
  },

  async getReferenceImages(modelClassId: number, count = 5): Promise<string[]> {
    try {
      return (await getClassifier()?.getReferenceImages(modelClassId, count)) ?? [];
    } catch (error) {
      crashlytics.recordError(toError(error), 'VerdletSDK.getReferenceImages');
      return [];
    }
  },

  async identifyPlant(uri: string): Promise<SDKIdentifyResult> {
    const { success, plant, isLowConfidence, metadata, error } = await VerdletSDKService.classifyImage(uri);
    const measured = { confidence: plant?.confidence, processingTimeMs: metadata?.processingTime };
    if (!success || !plant)
      return { success: false, isLowConfidence, referenceImages: [], ...measured, error };
    if (isLowConfidence === true) {
      return { success: false, isLowConfidence, referenceImages: [], ...measured };
    }

    const [description, referenceImages] = await Promise.all([
      VerdletSDKService.getPlantDescription(plant.cmsId),
      VerdletSDKService.getReferenceImages(plant.modelClassId),
    ]);
    if (!description) {
      return { success: false, referenceImages, ...measured, error: 'sdk_missing_description' };
    }
    return {
      success: true,
      identifiedPlant: mapSDKDescriptionToIdentifiedPlant(description),
      sdkPlantDetail: mapSDKDescriptionToPlantDetail(description, referenceImages),
      referenceImages,
      ...measured,
    };
  },
};

/** Tells once in a run whether the classifier came up. */
async function logInitialization() {
  if (isInitializationLogged) return;
  isInitializationLogged = true;
  logEvent('on_device_sdk_initialized', { status: await getInitializationStatus() });
}

async function getInitializationStatus() {
  if (!VerdletSDKService.isAvailable()) return 'unavailable';
  try {
    return (await VerdletSDKService.isReady()) === true ? 'success' : 'not_ready';
  } catch {
    return 'failure';
  }
}

const toError = (failure: unknown) => (failure instanceof Error ? failure : new Error(String(failure)));
