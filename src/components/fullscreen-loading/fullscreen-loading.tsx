/*
 * Lays a centred spinner over the application while the store's flag says so. The flag alone
 * decides, so no parent passes props.
 */
import { StyleSheet } from 'react-native';
import { selectIsFullscreenLoadingVisible } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';
import { colorTokens } from '@/design-system/tokens';
import { Spinner } from '../spinner/spinner';
import { View } from '../view/view';

/** Keeps every touch away from the application while something must not be disturbed. */
export function FullscreenLoading() {
  const isVisible = useAppSelector(selectIsFullscreenLoadingVisible);
  // With no view rendered, nothing lies over the application and touches reach it again.
  if (!isVisible) return null;
  return (
    <View center zIndex={1} color={colorTokens.borders.tertiaryDefault} style={StyleSheet.absoluteFill}>
      <Spinner size="small" color={colorTokens.base.white} />
    </View>
  );
}
