import { router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '@/core/translations';
import { ChevronLeft } from '@/design-system/icons/chevron-left';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { Text } from '../text/text';
import { View } from '../view/view';

type HeaderProps = {
  /** Asks for the back chevron; it shows when there is a screen to go back to. */
  backVisible?: boolean;
  /** Takes the place of going back. */
  onBackPress?: () => void;
  /** Stands where the chevron would be. */
  LeftComponent?: ReactNode;
  center?: string;
  CenterComponent?: ReactNode;
  RightComponent?: ReactNode;
  withBottomBorder?: boolean;
  enableSafeAreaInsets?: boolean;
  style?: StyleProp<ViewStyle>;
};

const GAP = normalizedSizesWidth.size2;
/** The width that a title has when nothing stands beside it. */
const ROOM = SCREEN_WIDTH - 2 * (normalizedSizesWidth.size5 + GAP);

/** The title row of a screen. */
export function Header({
  backVisible = false,
  onBackPress,
  LeftComponent,
  center,
  CenterComponent,
  RightComponent,
  withBottomBorder = false,
  enableSafeAreaInsets = true,
  style,
}: HeaderProps) {
  const paddingTop = useSafeAreaInsets().top + normalizedSizes.size2_5;
  // The title stands in the middle of the screen until it would reach what is beside it.
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  const showChevron = backVisible && router.canGoBack();
  const safeArea = enableSafeAreaInsets && { paddingTop };

  return (
    <View style={withBottomBorder && styles.border}>
      <View row centerX px={normalizedSizesWidth.size5} zIndex={1} style={[styles.row, safeArea, style]}>
        <View style={styles.left} onLayout={({ nativeEvent }) => setLeftWidth(nativeEvent.layout.width)}>
          {showChevron ? (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={t('common:back')}
              style={styles.back}
              onPress={onBackPress ?? router.back}
            >
              <ChevronLeft />
            </TouchableOpacity>
          ) : (
            (LeftComponent ?? <View height={normalize(24)} />)
          )}
        </View>
        <View
          row
          centerX
          px={normalizedSizesWidth.size5}
          zIndex={-1}
          style={[styles.overlay, safeArea, style]}
        >
          <View style={[styles.beside, { minWidth: leftWidth }]} />
          <View centerX mx={GAP} maxWidth={ROOM - leftWidth - rightWidth}>
            {center !== undefined && (
              <Text variant="callout" weight="semibold" numberOfLines={1}>
                {center}
              </Text>
            )}
            {CenterComponent}
          </View>
          <View style={[styles.beside, { minWidth: rightWidth }]} />
        </View>
        <View onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}>{RightComponent}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  border: {
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.borders.default,
    paddingBottom: normalizedSizesWidth.size2,
  },
  row: { justifyContent: 'space-between' },
  left: { flexShrink: 1 },
  // A finger gets 44 points, the layout the chevron's 24.
  back: { padding: 10, margin: -10 },
  overlay: {
    ...StyleSheet.absoluteFill,
    // Reaches beyond a low row: a phone cuts a text to the room it has.
    top: -normalizedSizes.size2,
    bottom: -normalizedSizes.size2,
    pointerEvents: 'box-none',
  },
  // Each side takes half of what the title leaves, but never less than its content needs.
  beside: { flexBasis: '50%', flexShrink: 1 },
});
