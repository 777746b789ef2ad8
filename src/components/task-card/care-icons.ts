import type { ComponentType } from 'react';
import type { IconProps } from '@/design-system/icons/create-icon';
import { FertilizerIcon } from '@/design-system/icons/fertilizer-icon';
import { MistIcon } from '@/design-system/icons/mist-icon';
import { RepotIcon } from '@/design-system/icons/repot-icon';
import { ScissorsIcon } from '@/design-system/icons/scissors-icon';
import { WaterIcon } from '@/design-system/icons/water-icon';
import type { CareTask } from '@/features/reminders/constants';

export const careIcons: Record<CareTask, ComponentType<IconProps>> = {
  watering: WaterIcon,
  misting: MistIcon,
  fertilizing: FertilizerIcon,
  rotating: RepotIcon,
  cutting: ScissorsIcon,
  caring: RepotIcon,
};
