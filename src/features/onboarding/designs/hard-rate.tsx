/*
 * Fills the shared title-and-picture layout with the request for a rating, naming the Play Store
 * on Android and the App Store otherwise. The landing event is logged once per mount.
 */
import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { isAndroid } from '@/platform/os';
import { TitleAndPicture } from './title-and-picture';

/** Asks for a rating; the footer's button opens the store's own prompt. */
export function HardRate() {
  useEffect(() => logEvent('lnd_hard_rate'), []);
  return (
    <TitleAndPicture title={t('onboarding:hardRateTitle')} image={imageAssets.onboarding.hardRate}>
      {t('onboarding:hardRateText', { storeName: isAndroid ? 'Play Store' : 'App Store' })}
    </TitleAndPicture>
  );
}
