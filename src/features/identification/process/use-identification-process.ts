import { type Href, router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { announce } from '@/platform/screen-reader';
import { detailRoute, identificationConfigs } from '../config';
import { IdentificationErrorCodes, IdentificationReferrer, IdentificationType } from '../constants';
import { usePostIdentificationMutation } from '../endpoints';
import { resetCapturedImages, selectIdentification, setIdentificationResult } from '../slice';
import { useReplaceScreen } from './use-replace-screen';

export function useIdentificationProcess() {
  const { referrer = IdentificationReferrer.CAMERA } = useAppLocalSearchParams();
  const { capturedImages: images, identificationType: type } = useAppSelector(selectIdentification);
  const identityProvider = useAppSelector((state) => state.remoteConfig.values.apiType);
  const [identify, { data: answer, error, isSuccess, isError }] = usePostIdentificationMutation();
  const dispatch = useAppDispatch();
  const replaceScreen = useReplaceScreen();
  const isFocused = useIsFocused();

  // Every start is an upload and a credit: whatever happens to this screen, it makes one.
  const hasStarted = useRef(false);
  const start = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (images.length > 0) identify({ images, type, identityProvider });
    else leavePage();
  });
  useEffect(() => start(), []);

  // The photos go with this page, by whatever way it goes: a browser's Back tells no page beforehand. Left behind, a
  // complete set would be sent again by the camera, which is drawn anew in the same moment.
  useLayoutEffect(
    () => () => {
      dispatch(resetCapturedImages());
    },
    [dispatch],
  );

  const showOutcome = () => {
    if (isLimitReached(error)) {
      leavePage();
      showToast({ message: t('identification:premiumOfflineLimitReached') });
      return;
    }

    const results = answer?.success ? answer.data : [];
    const [firstResult] = results;
    if (!firstResult) {
      logEvent('result_not_found', { featureType: identificationConfigs[type].featureTypeEnum });
      void announce(t('identification:noResult.title'));
      replaceScreen(noResultRoute(type));
      return;
    }

    const isTutorial = referrer === IdentificationReferrer.TUTORIAL;
    if (isTutorial) logEvent('process_requested_tutorial');
    const candidates = results.filter((result) => result !== null);
    dispatch(setIdentificationResult(candidates));

    const isSure = candidates.length === 1 || isTutorial;
    void announce(isSure ? firstResult.name : t('potentialResults:title'));
    // The camera lists the candidates as soon as it sees more than one.
    if (!isSure && referrer === IdentificationReferrer.ADD_PLANT) {
      replaceScreen('/identification-camera');
    } else if (!isSure) {
      router.back();
    } else {
      if (isTutorial) logEvent('process_complete_tutorial');
      replaceScreen(detailRoute(type, firstResult.id, isTutorial ? 'tutorial' : 'identification'));
    }
  };

  // Under another screen, such as the one for a lost connection, the outcome waits to be seen.
  return { isDone: isFocused && (isSuccess || isError), showOutcome };
}

const isLimitReached = (error: unknown) =>
  (error as { data?: unknown } | undefined)?.data ===
  IdentificationErrorCodes.PREMIUM_OFFLINE_IDENTIFICATION_LIMIT_REACHED;

function noResultRoute(type: IdentificationType): Href {
  if (type === IdentificationType.PLANT || type === IdentificationType.DISEASE) {
    return { pathname: '/no-identification-result', params: { identificationType: type } };
  }
  return {
    pathname: '/no-result',
    params: {
      title: t('identification:noResult.title'),
      subtitle: t('identification:noResult.subtitle'),
      // Keys, not texts: the card puts the link into them.
      resultInfoI18nKey: 'identification:noResult.resultCardTitle',
      resultInfoRedirectRouteI18nKey: 'identification:noResult.redirectPageName',
      resultInfoRedirectRouteName: '/search',
      buttonTitle: t('common:retake'),
      submitButtonRouteName: '/identification-camera',
    },
  };
}
