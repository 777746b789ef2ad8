import type { ImageProps } from 'expo-image';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { Image } from '../image/image';
import { Text } from '../text/text';
import { View, type ViewProps } from '../view/view';

type SpotlightCardProps = {
  title: string;
  subtitle: string;
  imageSource: ImageProps['source'];
  buttonTitle?: string;
  viewProps?: ViewProps;
  onPress?: () => void;
};

/** Invites to read on: a title, a link text and a square picture, pressable as a whole. */
export function SpotlightCard({
  title,
  subtitle,
  imageSource,
  buttonTitle = t('common:goToLearn'),
  viewProps,
  onPress,
}: SpotlightCardProps) {
  const press = () => {
    void playHaptic('medium');
    onPress?.();
  };
  return (
    <TouchableOpacity accessibilityRole="button" onPress={press}>
      <View
        row
        centerX
        p={normalizedSizes.size4}
        my={normalizedSizes.size2}
        radius={normalizedSizes.size4}
        color={colorTokens.componentColors.buttons.secondaryButton.bg}
        {...viewProps}
      >
        <View style={styles.texts}>
          <View flex={1}>
            <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
              {subtitle}
            </Text>
            <Text variant="callout" weight="semibold">
              {title}
            </Text>
          </View>
          <Text variant="footnote" weight="semibold" color={colorTokens.primary.default}>
            {buttonTitle}
          </Text>
        </View>
        <Image source={imageSource} style={styles.image} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // As tall as the picture, so that the link text stands at its foot.
  texts: { flex: 1, alignSelf: 'stretch', paddingRight: normalizedSizes.size3 },
  image: {
    width: normalize(116),
    height: normalize(116),
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.tertiary.light,
  },
});
