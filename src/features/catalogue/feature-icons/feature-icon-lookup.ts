import type { ComponentType } from 'react';
import type { IconProps } from '@/design-system/icons/create-icon';
import { BonitoIcon } from './bonito-icon';
import { BucketIcon } from './bucket-icon';
import { BulbIcon } from './bulb-icon';
import { BumpIcon } from './bump-icon';
import { ClipIcon } from './clip-icon';
import { FertilizerIcon } from './fertilizer-icon';
import { HandShovelIcon } from './hand-shovel-icon';
import { HumidityIcon } from './humidity-icon';
import { PartyIcon } from './party-icon';
import { PineTreesIcon } from './pine-trees-icon';
import { SickPlantsIcon } from './sick-plants-icon';
import { SmallLeafsIcon } from './small-leafs-icon';
import { SunlightIcon } from './sunlight-icon';
import { TemperatureIcon } from './temperature-icon';
import { ToolboxIcon } from './toolbox-icon';
import { ToxicIcon } from './toxic-icon';
import { WaterIcon } from './water-icon';

/** The icon of a catalogue text by its kind. A kind that isn't listed has none. */
export const FeatureIconLookup: Readonly<Record<string, ComponentType<IconProps>>> = {
  light: BulbIcon,
  water: WaterIcon,
  sunlight: SunlightIcon,
  fertilizer: FertilizerIcon,
  propagating: BonitoIcon,
  varieties: PineTreesIcon,
  humidity: HumidityIcon,
  soil: BumpIcon,
  pruning: ClipIcon,
  'potting-and-repotting': HandShovelIcon,
  'pests-and-diseases': SickPlantsIcon,
  toxicity: ToxicIcon,
  propagation: BonitoIcon,
  temperature: TemperatureIcon,
  'temperature-and-humidity': TemperatureIcon,
  container: BucketIcon,
  'how-to-grow': SmallLeafsIcon,
  'fun-fact': PartyIcon,
  additional: ToolboxIcon,
};
