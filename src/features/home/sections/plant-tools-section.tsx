import { useRef } from 'react';
import { PlantToolsItem, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { colorPrimitives } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { GridSection } from './grid-section';
import { offeredTools } from './plant-tools';
import { useOpenTool } from './use-open-tool';

const { deYork100, radicalRed100, azure100, goldenrodOrange100, mediumPurple100, bermuda100 } =
  colorPrimitives;
/** The tiles take these colours in turn, so that neighbours differ whatever the configuration lists. */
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
    <GridSection
      title={t('home:sections.plantTools')}
      data={tools}
      RenderComponent={PlantToolsItem}
      // The configuration may list a tool more than once.
      keyExtractor={({ id, i18nTitleKey }, index) => `${id}-${i18nTitleKey}-${index}`}
      visibleItemCount={values.plantToolsVisibleItemCount}
    >
      <AddPlantModal sheetRef={addPlantSheet} />
    </GridSection>
  );
}
