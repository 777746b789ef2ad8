import { type PropsWithChildren, useEffect } from 'react';
import { afConversionData, handleAttributionLinks } from '@/analytics/attribution';
import { logEvent } from '@/analytics/log-event';
import {
  selectDeeplinkCampaignType,
  selectIsAppInitialized,
  selectUdlFoundedOnDeepLink,
  selectUdlFoundedOnInstallConversionData,
  setUdlFoundedOnDeepLink,
  setUdlFoundedOnInstallConversionData,
} from '@/analytics/slice';
import { setUserProperties } from '@/analytics/user-properties';
import { dispatch, getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { W2aManager } from '@/features/account/web-to-app/manager';
import { onInstallConversion } from '@/platform/attribution';

/** Takes in where the installation came from, and reports how long start-up waited for it. */
export function AppsFlyerProvider({ children }: PropsWithChildren) {
  useInstallConversion();
  useWaitingTimeEvents();
  useEffect(() => handleAttributionLinks(W2aManager.executeUdlFlow), []);
  return children;
}

function useInstallConversion() {
  useEffect(() => {
    let isTaken = false;
    return onInstallConversion((data) => {
      if (isTaken) return;
      isTaken = true;
      takeInstallConversion(data);
    });
  }, []);
}

function takeInstallConversion(data: Record<string, unknown>) {
  for (const field of Object.keys(afConversionData) as (keyof typeof afConversionData)[]) {
    if (data[field] != null) afConversionData[field] = String(data[field]);
  }

  const { udlFoundedOnInstallConversionData, appInitializerStartTime } = getState().analytics;
  if (udlFoundedOnInstallConversionData.status !== 'LOGGED') {
    const amount = appInitializerStartTime ? Date.now() - appInitializerStartTime : 0;
    dispatch(setUdlFoundedOnInstallConversionData({ status: 'FOUND', amount }));
  }

  if (String(data.is_first_launch) === 'true') setUserProperties(afConversionData);
}

/** Both records are stored, so each event is sent once in the life of an installation. */
function useWaitingTimeEvents() {
  const isAppInitialized = useAppSelector(selectIsAppInitialized);
  const campaign = useAppSelector(selectDeeplinkCampaignType);
  const deepLink = useAppSelector(selectUdlFoundedOnDeepLink);
  const conversion = useAppSelector(selectUdlFoundedOnInstallConversionData);

  useEffect(() => {
    if (!isAppInitialized) return;
    if (deepLink.status === 'FOUND' && deepLink.amount > 0 && campaign) {
      logEvent('udl_founded', { source: campaign, amount: deepLink.amount }, 'all');
      dispatch(setUdlFoundedOnDeepLink({ ...deepLink, status: 'LOGGED' }));
    }
    if (conversion.status === 'FOUND' && conversion.amount > 0) {
      logEvent('udl_founded_2', { amount: conversion.amount }, 'all');
      dispatch(setUdlFoundedOnInstallConversionData({ ...conversion, status: 'LOGGED' }));
    }
  }, [isAppInitialized, campaign, deepLink, conversion]);
}
