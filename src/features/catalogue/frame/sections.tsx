/*
 * Draws a row of badges that scrolls sideways, one for each section in the order given. A press
 * only reports the section's name; moving the page there is left to the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SectionBadge } from '@/components';
import { type TranslationKey, t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import type { SectionKey } from './use-section-navigator';

export type Section<Key extends SectionKey> = { name: Key; i18nKey: TranslationKey };

/**
 * Both props share `Key`, so the handler is typed with the same names as the list.
 */
type SectionsProps<Key extends SectionKey> = {
  /**
   * Read-only, so that a list declared `as const`, such as `plantDetailSections`, can be passed.
   */
  sections: readonly Section<Key>[];
  onSectionSelected: (section: Key) => void;
};

/** What a long page holds, each a press away. */
export function Sections<Key extends SectionKey>({ sections, onSectionSelected }: SectionsProps<Key>) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {sections.map(({ name, i18nKey }) => (
        <SectionBadge key={name} text={t(i18nKey)} onPress={() => onSectionSelected(name)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: normalizedSizes.size1_5,
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizes.size5,
  },
});
