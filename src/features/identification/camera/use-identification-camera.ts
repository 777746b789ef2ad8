/*
 * Keeps the state behind the camera screen and hands it out together with what useCapture returns.
 * The kind to identify and the results sit in the store, while the photo mode and the shutter's
 * lock are local to this hook. A route parameter may preset the kind, and later the person changes
 * it by hand. Most effects hang on focus: gaining it starts the shutter's rest and may open the
 * candidates, losing it locks the shutter and clears the results.
 */
import { router, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { PotentialResultModalHandle } from '../candidates/potential-result-modal';
import {
  CameraFeatureType,
  IdentificationReferrer,
  IdentificationType,
  isIdentificationType,
} from '../constants';
import {
  resetCapturedImages,
  resetIdentificationResult,
  selectIdentification,
  setIdentificationType,
} from '../slice';
import { useCapture } from './use-capture';
import { showOfflineToast, useOfflineMode } from './use-offline-mode';

/** Whoever presses again what opened the camera, because it was slow, would send a photo and pay for it. */
const SHUTTER_REST = 1000;

type CameraParams = { openFor?: string; referrer?: IdentificationReferrer };

export function useIdentificationCamera() {
  const { openFor, referrer } = useLocalSearchParams<CameraParams>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOfflineMode = useOfflineMode();
  const { identificationType, identificationResult } = useAppSelector(selectIdentification);
  const [mode, setMode] = useState<CameraFeatureType>(CameraFeatureType.SINGLE);
  const [isShutterDisabled, setIsShutterDisabled] = useState(true);
  const candidates = useRef<PotentialResultModalHandle>(null);

  const isMultiple = mode === CameraFeatureType.MULTIPLE;
  // Without a connection a mushroom is blocked while a plant still goes through.
  const isBlocked = isOfflineMode && identificationType !== IdentificationType.PLANT;
  const capture = useCapture({ isMultiple, isBlocked, referrer });

  const chooseType = (type: IdentificationType) => {
    dispatch(setIdentificationType(type));
    // Choosing a disease puts the mode back to single; the other kinds leave it as it was.
    if (type === IdentificationType.DISEASE) setMode(CameraFeatureType.SINGLE);
  };
  const handleIdentificationTypeChange = (type: IdentificationType) => {
    chooseType(type);
    // The choice is stored all the same, the toast just tells about it. A kind preset by the route
    // takes the path of chooseType and shows no toast.
    if (isOfflineMode && type !== IdentificationType.PLANT) showOfflineToast();
  };
  // The switch reports again whenever it is handed another function, and each report empties the set.
  const handleModeChange = useCallback(
    (next: CameraFeatureType) => {
      setMode(next);
      dispatch(resetCapturedImages());
    },
    [dispatch],
  );

  // Before the first picture, which would else show the kind of last time.
  const chooseFirstType = useEffectEvent(chooseType);
  // Depends on openFor alone. chooseType is a new function at each render, and with it as a
  // dependency the effect would run again and undo a kind picked by hand.
  useLayoutEffect(() => {
    // A parameter that is absent or names no known kind leaves the stored kind untouched.
    if (isIdentificationType(openFor)) chooseFirstType(openFor);
  }, [openFor]);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setIsShutterDisabled(false), SHUTTER_REST);
    // Leaving after 400 ms stops the timer, so the shutter is not released behind another screen,
    // and the next visit starts locked again.
    return () => {
      clearTimeout(timer);
      setIsShutterDisabled(true);
    };
  }, [isFocused]);

  useEffect(() => {
    if (referrer === IdentificationReferrer.TUTORIAL) logEvent('lnd_tutorial_scan_ui_shown');
  }, [referrer]);

  // A single result opens no sheet. As the effect watches this boolean and not the list, going
  // from two results to three does not open it again.
  const hasCandidates = identificationResult.length > 1;
  useEffect(() => {
    if (isFocused && hasCandidates) candidates.current?.open();
  }, [isFocused, hasCandidates]);

  useEffect(() => {
    // While the screen is unfocused no cleanup is registered here, so closing it in that state is
    // left to the effect below.
    if (!isFocused) return;
    return () => {
      dispatch(resetIdentificationResult());
    };
  }, [isFocused, dispatch]);
  // The photos go with the camera, also when it closes beneath another page.
  useEffect(
    () => () => {
      dispatch(resetIdentificationResult());
    },
    [dispatch],
  );

  return {
    ...capture,
    candidates,
    identificationType,
    isMultiple,
    isShutterDisabled,
    tutorialType: identificationType === IdentificationType.MUSHROOM ? identificationType : mode,
    handleModeChange,
    handleIdentificationTypeChange,
    handleInfoPress: () => router.navigate('/identification-tips'),
  };
}
