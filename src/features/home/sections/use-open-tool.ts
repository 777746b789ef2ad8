/*
 * Maps the tool names of remote configuration to what a press does: open the camera for one kind
 * of identification, go to a page, or call a function handed in from outside. The hook builds the
 * map, and the function it returns looks a name up there and runs the entry.
 */
import { router } from 'expo-router';
import { logEvent } from '@/analytics';
import { IdentificationType } from '@/features/identification/constants';
import { useWaterCalculatorModal } from '@/features/tools/water-calculator/modal-provider';
import { playHaptic } from '@/platform/haptics';
import { PlantToolType } from './plant-tools';

/**
 * The camera page is shared; `openFor` tells it what to identify.
 */
const openCamera = (openFor: IdentificationType) =>
  router.navigate({ pathname: '/identification-camera', params: { openFor } });

/** Opens a tool by its name. Configuration may know newer tools than this version, which do nothing. */
export function useOpenTool(addPlant: () => void) {
  const { openWaterCalculator } = useWaterCalculatorModal();

  // The `Record` type makes a tool added to `PlantToolType` without an entry here a compile error.
  const tools: Record<PlantToolType, () => void> = {
    [PlantToolType.PLANT_IDENTIFIER]: addPlant,
    [PlantToolType.DISEASE_IDENTIFIER]: () => {
      logEvent('btn_diagnose');
      openCamera(IdentificationType.DISEASE);
    },
    [PlantToolType.MUSHROOM_IDENTIFY]: () => {
      logEvent('btn_mushroom_identify');
      openCamera(IdentificationType.MUSHROOM);
    },
    [PlantToolType.WEED_IDENTIFIER]: () => {
      logEvent('btn_weed_identify');
      openCamera(IdentificationType.WEED);
    },
    [PlantToolType.TREE_IDENTIFIER]: () => {
      logEvent('btn_tree_identify');
      openCamera(IdentificationType.TREE);
    },
    [PlantToolType.TOXICITY_IDENTIFIER]: () => openCamera(IdentificationType.TOXICITY),
    [PlantToolType.WATER_METER]: openWaterCalculator,
    [PlantToolType.LIGHT_METER]: () => router.navigate('/lightmeter'),
    [PlantToolType.ASK_BOTANIST]: () => router.navigate('/ask-botanist'),
    [PlantToolType.PLANT_FINDER]: () => {
      logEvent('plant_finder_clicked', {}, 'all');
      router.navigate('/plant-finder');
    },
  };

  // The name is a plain string, so it is checked before the cast. `Object.hasOwn` also turns down
  // inherited names such as "toString". The haptic plays even for an unknown name.
  return (name: string) => {
    playHaptic('medium');
    if (Object.hasOwn(tools, name)) tools[name as PlantToolType]();
  };
}
