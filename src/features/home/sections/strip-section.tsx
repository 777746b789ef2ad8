import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SectionCard } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

/** A section whose content scrolls sideways, from one edge of the screen to the other. */
export function StripSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <SectionCard
      title={title}
      style={styles.edgeToEdge}
      titleContainerViewStyle={styles.title}
      containerViewStyle={styles.strip}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { paddingHorizontal: 0 },
  title: { paddingHorizontal: normalizedSizesWidth.size5 },
  strip: { marginTop: normalizedSizes.size3 },
  // The tiles bring the rest of the indent as their own margin.
  content: { paddingHorizontal: normalizedSizesWidth.size4 },
});
