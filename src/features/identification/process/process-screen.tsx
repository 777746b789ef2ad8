import { StatusBar } from 'expo-status-bar';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageBackground } from '@/components';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ProcessBanner } from './process-banner';
import { ProcessStepPanel } from './process-step-panel';

export function ProcessScreen(props: ComponentProps<typeof ProcessStepPanel>) {
  const { top } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={imageAssets.processBackground}
      style={[styles.screen, { paddingTop: top + normalizedSizes.size12_5 }]}
    >
      <StatusBar style="light" />
      <ProcessBanner />
      <ProcessStepPanel {...props} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: normalizedSizes.size12,
    // Dark from the first frame, while the picture is still loading.
    backgroundColor: colorTokens.base.black,
  },
});
