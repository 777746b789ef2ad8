import { ScrollView, StyleSheet } from 'react-native';
import { normalizedSizes } from '@/design-system/tokens';
import { DataTool } from './data-tool';

export function BugBubbleTools() {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <DataTool />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: normalizedSizes.size4, padding: normalizedSizes.size4 } });
