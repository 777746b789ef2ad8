import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { ExpandableSection, PlantToolsItem, SectionCard } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { IdentificationType } from '@/features/identification/constants';
import { playHaptic } from '@/platform/haptics';
import { settings } from '@/platform/settings';

const identifiers = Object.values(IdentificationType).map((type) => ({
  i18nTitleKey: `${type}Identifier`,
  icon: `${settings.picturesUrl}/tool-${type}-identifier.webp`,
  onSelect: () => {
    playHaptic('medium');
    router.navigate({ pathname: '/identification-camera', params: { openFor: type } });
  },
}));

export function PlantToolsSection() {
  return (
    <SectionCard title={t('home:sections.plantTools')} containerViewStyle={styles.tools}>
      <ExpandableSection
        data={identifiers}
        RenderComponent={PlantToolsItem}
        keyExtractor={({ i18nTitleKey }) => i18nTitleKey}
        visibleItemCount={identifiers.length}
        contentContainerStyle={styles.grid}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  tools: { marginTop: normalizedSizes.size3 },
  // Takes back the outer tiles' margins, so that they stand in line with the title.
  grid: { marginHorizontal: -normalizedSizes.size2 },
});
