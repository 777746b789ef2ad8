import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/spinner/spinner';
import { View } from '@/components/view/view';
import { colorTokens } from '@/design-system/tokens';

/** Covers the whole camera and takes its touches while photos are prepared. */
export function CameraLoading() {
  return (
    <View center zIndex={1} color={colorTokens.borders.tertiaryDefault} style={StyleSheet.absoluteFill}>
      <Spinner size="large" color={colorTokens.base.white} />
    </View>
  );
}
