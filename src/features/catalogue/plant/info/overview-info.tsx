/*
 * Frames the plant's short facts in a bordered box, one FeatureInfoCard to a row, three of them
 * visible before the section is expanded.
 */
import { StyleSheet } from 'react-native';
import { ExpandableSection, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { PlantContentItem } from '../schemas';
import { FeatureInfoCard } from './feature-info-card';

type OverviewInfoProps = {
  /**
   * The ids become the list's keys, so they have to differ within one plant.
   */
  info: PlantContentItem[];
  /**
   * Gets the new state after a toggle; PlantInfo scrolls back to the overview when it is false.
   */
  onSectionToggleChange: (isExpanded: boolean) => void;
};

/** The plant at a glance: the first facts, and the others on request. */
export function OverviewInfo({ info, onSectionToggleChange }: OverviewInfoProps) {
  return (
    <View style={styles.box}>
      <ExpandableSection
        data={info}
        perRowItemCount={1}
        visibleItemCount={3}
        keyExtractor={({ id }) => String(id)}
        RenderComponent={FeatureInfoCard}
        onChange={onSectionToggleChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingTop: normalizedSizes.size2,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
