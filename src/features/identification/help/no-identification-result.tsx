import { router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ImageBackground, Text, View } from '@/components';
import { leavePage } from '@/core/leave-page';
import { hasTranslation, t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { imageAssets } from '@/design-system/assets/image-assets';
import { ChevronLeft } from '@/design-system/icons/chevron-left';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { isIdentificationType } from '../constants';
import { NoResultIcon } from './icons/no-result-icon';
import { IdentifyTips } from './identify-tips';

const { black, white } = colorTokens.base;

/** Says that a photo showed nothing known, and how the next one may. */
export function NoIdentificationResult() {
  const { top, bottom } = useSafeAreaInsets();
  const { identificationType } = useAppLocalSearchParams();
  const titleKey = `identification:noIdentificationResult.${identificationType}`;
  const isKnown = isIdentificationType(identificationType);

  const identifyAgain = () => {
    if (!isKnown) return leavePage();
    // The camera mostly waits beneath this screen; a second one above it would be one too many.
    router.dismissTo({ pathname: '/identification-camera', params: { openFor: identificationType } });
  };

  return (
    <ImageBackground source={imageAssets.noResultBackground} style={[styles.screen, { paddingTop: top }]}>
      <StatusBar style="light" />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t('common:back')}
          hitSlop={normalizedSizes.size3}
          style={styles.back}
          onPress={leavePage}
        >
          <ChevronLeft color={white} />
        </TouchableOpacity>
        <View centerX space={normalizedSizes.size1}>
          <NoResultIcon width={normalizedSizes.size24} height={normalizedSizes.size24} color={white} />
          <Text role="heading" variant="headline2" weight="bold" center color={white}>
            {isKnown && hasTranslation(titleKey)
              ? t(titleKey)
              : t('identification:noIdentificationResult.defaultTitle')}
          </Text>
          <Text variant="callout" center color={colorTokens.foreground.solidSecondary}>
            {t('identification:noIdentificationResult.defaultSubtitle')}
          </Text>
        </View>
        <View style={styles.separator} />
        <IdentifyTips />
        <Button
          title={t('identification:noIdentificationResult.defaultButtonTitle')}
          onPress={identifyAgain}
        />
      </ScrollView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  // Dark from the first frame, while the picture is still loading.
  screen: { flex: 1, backgroundColor: black },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: normalizedSizes.size5,
    padding: normalizedSizes.size5,
  },
  back: { alignSelf: 'flex-start' },
  separator: { height: 1, opacity: 0.33, backgroundColor: colorTokens.borders.default },
});
