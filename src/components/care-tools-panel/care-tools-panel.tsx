import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { SpeechBubbleIcon } from '@/design-system/icons/speech-bubble-icon';
import { SunIcon } from '@/design-system/icons/sun-icon';
import { WaterIcon } from '@/design-system/icons/water-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { isiOS } from '@/platform/os';
import { ImageBackground } from '../image/image';
import { Text } from '../text/text';
import { View } from '../view/view';
import { CareToolsItem } from './care-tools-item';

const { icons } = colorTokens.componentColors;
const iconSize = { width: normalizedSizes.size8, height: normalizedSizes.size8 };

/** The plant tools that help with the plant on screen. */
export function CareToolsPanel({ onWaterCalculatorSelect }: { onWaterCalculatorSelect: () => void }) {
  const isLightMeterActive = useAppSelector(
    (state) => isiOS && selectRemoteConfig(state).values.isLightMeterActive,
  );
  return (
    <View radius={normalizedSizes.size4} color={colorTokens.surface.primary}>
      <ImageBackground
        source={imageAssets.careToolsTopBackground}
        style={styles.header}
        imageStyle={styles.headerImage}
      >
        <Text variant="footnote" weight="semibold" color={colorTokens.base.white}>
          {t('careTools:title')}
        </Text>
        <Text variant="title3" weight="bold" color={colorTokens.base.white} numberOfLines={2}>
          {t('careTools:subtitle')}
        </Text>
      </ImageBackground>
      <View style={styles.itemContainer}>
        <CareToolsItem
          iconBackgroundColor={icons.icon1}
          Icon={<WaterIcon color={colorTokens.base.white} {...iconSize} />}
          title={t('careTools:waterCalculator.title')}
          subtitle={t('careTools:waterCalculator.subtitle')}
          onPress={onWaterCalculatorSelect}
        />
        <CareToolsItem
          iconBackgroundColor={icons.icon2}
          Icon={<SpeechBubbleIcon {...iconSize} />}
          title={t('careTools:askBotanist.title')}
          subtitle={t('careTools:askBotanist.subtitle')}
          onPress={() => router.dismissTo('/ask-botanist')}
        />
        {isLightMeterActive && (
          <CareToolsItem
            iconBackgroundColor={icons.icon3}
            Icon={<SunIcon {...iconSize} />}
            title={t('careTools:lightMeter.title')}
            subtitle={t('careTools:lightMeter.subtitle')}
            onPress={() => router.navigate('/lightmeter')}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: normalize(150, 'height'),
    justifyContent: 'flex-end',
    gap: normalizedSizes.size1,
    padding: normalizedSizes.size4,
    borderRadius: normalizedSizes.size4,
  },
  headerImage: {
    borderTopLeftRadius: normalizedSizes.size4,
    borderTopRightRadius: normalizedSizes.size4,
  },
  itemContainer: {
    gap: normalizedSizes.size3,
    paddingTop: normalizedSizes.size5,
    paddingBottom: normalizedSizes.size3,
    paddingHorizontal: normalizedSizes.size4,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colorTokens.borders.default,
    borderBottomLeftRadius: normalizedSizes.size4,
    borderBottomRightRadius: normalizedSizes.size4,
  },
});
