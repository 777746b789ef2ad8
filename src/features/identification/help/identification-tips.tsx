import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ImageBackground, View } from '@/components';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { IdentifyTips } from './identify-tips';

export function IdentificationTips() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={imageAssets.identification.tipsBackground}
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
    >
      <StatusBar style="light" />
      <IdentifyTips />
      <View px={normalizedSizes.size5}>
        <Button title={t('common:done')} onPress={leavePage} />
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: normalizedSizes.size12,
    // Dark from the first frame, while the picture is still loading.
    backgroundColor: colorTokens.base.black,
  },
});
