import { router } from 'expo-router';
import { dispatch } from '@/core/app-store';
import type { IdentificationReferrer } from './constants';
import {
  addCapturedImage,
  type CapturedImage,
  type CaptureSource,
  resetCapturedImages,
  setCaptureSource,
} from './slice';

/** Identifies one prepared photo. It takes the place of whatever photos were still waiting. */
export function startIdentification(
  photo: CapturedImage,
  source: CaptureSource,
  referrer?: IdentificationReferrer,
) {
  dispatch(resetCapturedImages());
  dispatch(setCaptureSource(source));
  dispatch(addCapturedImage(photo));
  openProcessing(referrer);
}

/** Opens the screen that sends the photos waiting in the store. */
export function openProcessing(referrer?: IdentificationReferrer) {
  router.navigate({ pathname: '/identification-process', params: referrer && { referrer } });
}
