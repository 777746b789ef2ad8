import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const ground = colorTokens.surface.backgroundSecondary;
const clear = `${ground}00` as const;

/** Lets what is cut off at the edge of its frame pass softly into the page's ground. */
export const FadingEdge = ({ edge = 'bottom', height }: { edge?: 'top' | 'bottom'; height: number }) => (
  <LinearGradient
    colors={edge === 'top' ? [ground, clear] : [clear, ground]}
    // A frame may end between two pixels, and a line of what it holds would show beyond the fading.
    style={[styles.edge, { [edge]: -1, height: normalize(height, 'height') }]}
  />
);

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
