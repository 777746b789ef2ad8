/*
 * Fills the shared title-and-picture layout with the get-started title and image, a full height of
 * 500 before normalize, and the plant count as its text.
 */
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { normalize } from '@/design-system/tokens/size-rule';
import { PlantCount } from './plant-count';
import { TitleAndPicture } from './title-and-picture';

export function GetStartedV1() {
  return (
    <TitleAndPicture
      title={t('onboarding:getStarted.title')}
      image={imageAssets.onboarding.getStarted}
      fullHeight={normalize(500)}
    >
      <PlantCount design="getStarted" />
    </TitleAndPicture>
  );
}
