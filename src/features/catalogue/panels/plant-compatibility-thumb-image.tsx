/*
 * Crops a picture to a rounded square of fixed size. Side and corner radius come from separate
 * tokens, so a new size must change both.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

export const PlantCompatibilityThumbImage = ({ imageUri }: { imageUri?: string | null }) => (
  <Picture address={imageUri} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: {
    width: normalizedSizes.size15,
    height: normalizedSizes.size15,
    borderRadius: normalizedSizes.size7_5,
  },
});
