import type { RefObject } from 'react';
import { FunnelEventStep, logInitializerFunnelEvent, setIsAppInitialized } from '@/analytics';
import { dispatch, getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { W2aManager } from '@/features/account/web-to-app/manager';
import { selectUnsentPhotos } from '@/features/my-garden/plant-notes/slice';
import { deleteOldPhotos } from '@/platform/files';
import type { SplashProgress } from '../splash/splash-progress-bar';
import { fetchFeatures, fetchFirstScreen } from './fetch-features';
import { navigateAfterSplash } from './navigate-after-splash';
import { runAppInitializer } from './run-app-initializer';

const START_UP_TIMEOUT = 10_000;

type StartUp = { progress: RefObject<SplashProgress | null>; handlePrefetchQueries: () => void };

export async function handleInitialize({ progress, handlePrefetchQueries }: StartUp) {
  fetchFirstScreen();
  // Notes that are not sent yet may still need some of the photos.
  deleteOldPhotos(selectUnsentPhotos(getState()));
  try {
    // A slow initialiser goes on behind the first screen; only the waiting ends.
    await Promise.race([runAppInitializer(handlePrefetchQueries), fallback(START_UP_TIMEOUT)]);
  } catch (error) {
    console.log('Error initializing providers:', error);
  }
  await checkClipboardForLink();
  await fillProgressBar(progress);
  dispatch(setIsAppInitialized(true));
  navigateAfterSplash();
  fetchFeatures();
}

async function fallback(ms: number): Promise<never> {
  await delay(ms);
  throw new Error('Operation timed out');
}

async function checkClipboardForLink() {
  if (!W2aManager.getIsUdlFlowFailed()) return;
  logInitializerFunnelEvent(FunnelEventStep.CLIPBOARD_DEEPLINK_CHECK);
  await W2aManager.executeClipboardFlow();
}

async function fillProgressBar(progress: StartUp['progress']) {
  try {
    if (!progress.current) return;
    progress.current.setProgress(100, 0);
    await delay(30);
  } catch (error) {
    console.log('Error setting progress bar to 100%:', error);
  }
}
