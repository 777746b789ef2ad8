import { useEffect, useEffectEvent, useRef } from 'react';
import { hideSplash } from '@/platform/splash';
import { usePrefetch } from '../providers/prefetch-provider';
import { Splash } from '../splash/splash';
import type { SplashProgress } from '../splash/splash-progress-bar';
import { handleInitialize } from './handle-initialize';
import { startSessionRecording } from './run-app-initializer';

startSessionRecording();

/** What is on screen until start-up has chosen the first real one. */
export function Index() {
  const progress = useRef<SplashProgress>(null);
  const { handlePrefetchQueries } = usePrefetch();

  const start = useEffectEvent(() => {
    handleInitialize({ progress, handlePrefetchQueries });
  });
  useEffect(() => start(), []);

  return <Splash progressBarRef={progress} onReady={hideSplash} />;
}
