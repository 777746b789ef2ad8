import type { PlantToolItem, RemoteConfig } from '@/core/remote-config/schema';
import { isAndroid } from '@/platform/os';

/** The tools that home knows how to open, by the name that remote configuration gives them. */
export const PlantToolType = {
  PLANT_IDENTIFIER: 'plantIdentifier',
  DISEASE_IDENTIFIER: 'diseaseIdentifier',
  LIGHT_METER: 'lightMeter',
  WATER_METER: 'waterMeter',
  ASK_BOTANIST: 'askBotanist',
  MUSHROOM_IDENTIFY: 'mushroomIdentifier',
  WEED_IDENTIFIER: 'weedIdentifier',
  TOXICITY_IDENTIFIER: 'toxicityIdentifier',
  TREE_IDENTIFIER: 'treeIdentifier',
  PLANT_FINDER: 'plantFinder',
} as const;
export type PlantToolType = (typeof PlantToolType)[keyof typeof PlantToolType];

export const sortPlantTools = (tools: PlantToolItem[]) =>
  tools.filter(({ isActive }) => isActive).sort((one, other) => one.order - other.order);

/** What home offers, in its order. Android never gets the light meter, whatever the configuration says. */
export function offeredTools({ plantTools, isLightMeterActive }: RemoteConfig) {
  const hasLightMeter = !isAndroid && isLightMeterActive;
  return sortPlantTools(
    plantTools.items.filter(
      ({ i18nTitleKey }) => hasLightMeter || i18nTitleKey !== PlantToolType.LIGHT_METER,
    ),
  );
}
