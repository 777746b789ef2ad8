import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Spinner } from './spinner';

/** Below a list that goes on: until the next page has come, its end would look final. */
export const NextPageSpinner = () => <Spinner color={colorTokens.primary.default} style={styles.spinner} />;

const styles = StyleSheet.create({ spinner: { padding: normalizedSizes.size5 } });
