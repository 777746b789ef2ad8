import { Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { white } = colorTokens.base;

/** How to photograph a plant, and how not to. For dark grounds. */
export function IdentifyTips() {
  return (
    <View centerX space={normalizedSizes.size6}>
      <View centerX space={normalizedSizes.size1} px={normalizedSizesWidth.size8}>
        <Text role="heading" variant="headline2" weight="bold" center color={white}>
          {t('identification:tips.title')}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.solidSecondary}>
          {t('identification:tips.subtitle')}
        </Text>
      </View>
      <Image
        source={imageAssets.identification.tipsChecked}
        style={{ width: normalize(200), height: normalize(200) }}
      />
      <View row centerY space={normalizedSizesWidth.size4}>
        <CameraTipsItem index={1} />
        <CameraTipsItem index={2} />
        <CameraTipsItem index={3} />
      </View>
    </View>
  );
}

function CameraTipsItem({ index }: { index: 1 | 2 | 3 }) {
  return (
    <View centerX space={normalizedSizes.size2}>
      <Image
        source={imageAssets.identification[`tipsUnchecked${index}`]}
        contentFit="contain"
        style={{ width: normalizedSizesWidth.size24, height: normalizedSizesWidth.size24 }}
      />
      <Text variant="caption" color={white}>
        {t(`identification:tips.unchecked-${index}`)}
      </Text>
    </View>
  );
}
