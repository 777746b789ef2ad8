import { useEffect } from 'react';
import { Image, Popup, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { PubSubService } from '../pub-sub';
import { ClipboardPermissionButton } from './clipboard-permission-button';

/** Welcomes somebody from the web shop, and asks for the link that it copied for them. */
export function ClipboardModal() {
  useEffect(() => answerOnLeaving, []);
  return (
    <Popup spacing={normalizedSizes.size4} footer={<ClipboardPermissionButton />}>
      <View centerX>
        <Image source={imageAssets.clipboardWelcome} contentFit="contain" style={picture} />
        <Text
          role="heading"
          variant="body3"
          weight="semibold"
          center
          color={colorTokens.foreground.mediumEmphasis}
        >
          {t('clipboard:welcomeVerdlet')}
        </Text>
        <Text variant="callout" weight="light" center color={colorTokens.foreground.mediumEmphasis}>
          {t('clipboard:keepYourPlantsHappy')}
        </Text>
      </View>
    </Popup>
  );
}

/** Start-up waits for an answer, and must not do so for ever. After a press nobody listens any more. */
const answerOnLeaving = () =>
  PubSubService.publish({
    topic: 'w2a-clipboard-ready',
    payload: { content: null, isPasteButtonAvailable: true },
  });

const picture = {
  width: normalize(150),
  height: normalize(150, 'height'),
  marginBottom: normalizedSizes.size2,
};
