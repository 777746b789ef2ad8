import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ExpandableSection, PlantToolsItem, SectionCard, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { offeredTools } from './plant-tools';
import { useOpenTool } from './use-open-tool';

const { deYork100, radicalRed100, azure100, goldenrodOrange100, mediumPurple100, bermuda100 } =
  colorPrimitives;
/** One after the other, so that neighbours differ whatever the configuration lists. */
const grounds = [deYork100, radicalRed100, azure100, goldenrodOrange100, mediumPurple100, bermuda100];

export function PlantToolsSection() {
  const { values } = useAppSelector(selectRemoteConfig);
  const addPlantSheet = useRef<SheetHandle>(null);
  const openTool = useOpenTool(() => addPlantSheet.current?.show());
  const tools = offeredTools(values).map((tool, index) => ({
    ...tool,
    color: grounds[index % grounds.length],
    onSelect: () => openTool(tool.i18nTitleKey),
  }));

  return (
    <SectionCard title={t('home:sections.plantTools')} containerViewStyle={styles.tools}>
      <ExpandableSection
        data={tools}
        RenderComponent={PlantToolsItem}
        // The configuration may list a tool more than once.
        keyExtractor={({ id, i18nTitleKey }, index) => `${id}-${i18nTitleKey}-${index}`}
        visibleItemCount={values.plantToolsVisibleItemCount}
        contentContainerStyle={styles.grid}
      />
      <AddPlantModal sheetRef={addPlantSheet} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  // Takes back what the last row keeps below itself.
  tools: { marginTop: normalizedSizes.size3, marginBottom: -normalizedSizes.size2 },
  // Takes back the outer tiles' margins, so that they stand in line with the title.
  grid: { marginHorizontal: -normalizedSizes.size2 },
});
