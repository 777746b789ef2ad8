/*
 * Keeps the state of the identification flow in the store: the photos waiting to be sent, how they
 * were taken, the results and what the on-device classifier supplied. Photos are gathered first
 * and read from here when processing begins, and results are put in afterwards. Camera permission,
 * dismissed introductions and the offline count sit in the same slice, so a full reset clears them
 * too.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlantDetailContent } from '@/features/catalogue/plant/schemas';
import { IdentificationType } from './constants';
import type { IdentificationResult } from './schemas';

export type CapturedImage = {
  /** The file that is uploaded or classified. */
  rescaledPhotoURL: string;
  /** The file that screens show: as it was taken, since the other may be squeezed. */
  originalPhotoURL: string;
};

export type CaptureSource = 'camera' | 'gallery';
type IdentificationSource = 'on_device' | 'backend';

export type IdentificationState = {
  /**
   * Holds no null entries, unlike `IdentificationAnswer`, so these have to be taken out before an
   * answer is stored.
   */
  identificationResult: IdentificationResult[];
  capturedImages: CapturedImage[];
  /** Which introductions to the camera were dismissed. */
  identificationTutorial: { single: boolean; multiple: boolean; mushroom: boolean };
  hasCameraPermission: boolean;
  /** Opened through the home-screen action in this run. */
  isQuickIdentify: boolean;
  identificationType: IdentificationType;
  captureSource: CaptureSource | null;
  identificationSource: IdentificationSource | null;
  sdkReferenceImages: string[];
  sdkPlantDetail: PlantDetailContent | null;
  /**
   * `identify` compares this with the remote limit before it runs the classifier.
   */
  offlineIdentificationCount: number;
};

const initialState: IdentificationState = {
  identificationResult: [],
  capturedImages: [],
  identificationTutorial: { single: false, multiple: false, mushroom: false },
  hasCameraPermission: false,
  isQuickIdentify: false,
  identificationType: IdentificationType.PLANT,
  captureSource: null,
  identificationSource: null,
  sdkReferenceImages: [],
  sdkPlantDetail: null,
  offlineIdentificationCount: 0,
};

// A browser's photos have addresses of their own kind; a file scheme before them would break them.
const hasScheme = (address: string) => address.includes('file://') || /^(blob|data|https?):/.test(address);

const identificationSlice = createSlice({
  name: 'identification',
  initialState,
  reducers: {
    addCapturedImage(state, { payload }: PayloadAction<CapturedImage>) {
      const { originalPhotoURL, rescaledPhotoURL } = payload;
      state.capturedImages.push({
        rescaledPhotoURL,
        originalPhotoURL: hasScheme(originalPhotoURL) ? originalPhotoURL : `file://${originalPhotoURL}`,
      });
    },
    removeCapturedImage(state, { payload }: PayloadAction<string>) {
      state.capturedImages = state.capturedImages.filter((image) => image.originalPhotoURL !== payload);
    },
    // Clears the capture source as well, so a new source has to be set after this call, as
    // `startIdentification` does.
    resetCapturedImages(state) {
      state.capturedImages = [];
      state.captureSource = null;
    },
    setIdentificationResult(state, { payload }: PayloadAction<IdentificationResult[]>) {
      state.identificationResult = payload;
    },
    resetIdentificationResult(state) {
      state.identificationResult = [];
    },
    // Replaces all three flags at once, so a caller that changes one must pass the current values
    // of the others.
    setIdentificationTutorialStatus(
      state,
      { payload }: PayloadAction<IdentificationState['identificationTutorial']>,
    ) {
      state.identificationTutorial = { ...payload };
    },
    setCameraPermissionStatus(state, { payload }: PayloadAction<boolean>) {
      state.hasCameraPermission = payload;
    },
    setIsQuickIdentify(state, { payload }: PayloadAction<boolean>) {
      state.isQuickIdentify = payload;
    },
    setIdentificationType(state, { payload }: PayloadAction<IdentificationType>) {
      state.identificationType = payload;
    },
    setCaptureSource(state, { payload }: PayloadAction<CaptureSource | null>) {
      state.captureSource = payload;
    },
    setIdentificationSource(state, { payload }: PayloadAction<IdentificationSource | null>) {
      state.identificationSource = payload;
    },
    setSdkReferenceImages(state, { payload }: PayloadAction<string[]>) {
      state.sdkReferenceImages = payload;
    },
    setSdkPlantDetail(state, { payload }: PayloadAction<PlantDetailContent | null>) {
      state.sdkPlantDetail = payload;
    },
    incrementOfflineIdentificationCount(state) {
      state.offlineIdentificationCount += 1;
    },
    // Returning the initial state replaces the whole slice, which also sets the offline count back
    // to 0 and the camera permission to false.
    resetIdentificationState: () => initialState,
  },
  selectors: {
    // These receive the slice's own state. The exported versions take the root state and look
    // under `identification`, so the reducer has to be mounted by that name.
    selectIdentification: (state) => state,
    // Selecting one field spares a component the renders that `selectIdentification` causes on any
    // change in the slice.
    selectIdentificationSource: (state) => state.identificationSource,
    selectSdkReferenceImages: (state) => state.sdkReferenceImages,
    selectSdkPlantDetail: (state) => state.sdkPlantDetail,
    selectOfflineIdentificationCount: (state) => state.offlineIdentificationCount,
  },
});

export const {
  addCapturedImage,
  removeCapturedImage,
  resetCapturedImages,
  setIdentificationResult,
  resetIdentificationResult,
  setIdentificationTutorialStatus,
  setCameraPermissionStatus,
  setIsQuickIdentify,
  setIdentificationType,
  setCaptureSource,
  setIdentificationSource,
  setSdkReferenceImages,
  setSdkPlantDetail,
  incrementOfflineIdentificationCount,
  resetIdentificationState,
} = identificationSlice.actions;
export const {
  selectIdentification,
  selectIdentificationSource,
  selectSdkReferenceImages,
  selectSdkPlantDetail,
  selectOfflineIdentificationCount,
} = identificationSlice.selectors;
export const identificationReducer = identificationSlice.reducer;
