import { StyleSheet } from 'react-native';
import { Spinner, View } from '@/components';
import { colorTokens } from '@/design-system/tokens';

/** Covers the whole camera and takes its touches while photos are prepared. */
export function CameraLoading() {
  return (
    <View center zIndex={1} color={colorTokens.borders.tertiaryDefault} style={StyleSheet.absoluteFill}>
      <Spinner size="large" color={colorTokens.base.white} />
    </View>
  );
}
