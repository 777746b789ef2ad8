import { Text } from '@/components/text/text';
import { richText, t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { TitleAndPicture } from './title-and-picture';

export function GetStartedV1() {
  return (
    <TitleAndPicture
      title={t('onboarding:getStarted.title')}
      image={imageAssets.onboarding.getStarted}
      fullHeight={normalize(500)}
    >
      {richText(
        'onboarding:getStarted.description',
        [
          (text) => (
            <Text variant="body" weight="medium" color={colorTokens.primary.default}>
              {text}
            </Text>
          ),
        ],
        { moreThan: t('onboarding:getStarted.highlightKey') },
      )}
    </TitleAndPicture>
  );
}
