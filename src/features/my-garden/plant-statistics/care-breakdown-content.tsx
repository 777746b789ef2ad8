/*
 * Draws the care of a period twice: as a ring of colored segments and as a list of percentages
 * below it. Both read the same counts and the same color table, so a segment and its row match by
 * color. The total is handed in by the parent and not summed here, so it has to belong to the same
 * period as the counts.
 */
import type { ComponentType, ReactNode } from 'react';
import { AppIcon, SegmentedRingChart, Text, View } from '@/components';
import { t } from '@/core/translations';
import type { IconProps } from '@/design-system/icons/create-icon';
import { MistIcon } from '@/design-system/icons/mist-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { careInOrder, type ListedCare } from '@/features/reminders/constants';
import { FertilizingIcon, PrunningIcon, RepottingIcon, WateringIcon } from './icons';
import { type ReminderActivity, toPercentage } from './statistics';

/**
 * Keyed by ListedCare, so a kind of care added to that type does not compile until it has an icon
 * and a color here.
 */
const careTypes: Record<ListedCare, { Icon: ComponentType<IconProps>; color: string }> = {
  fertilizing: { Icon: FertilizingIcon, color: '#75604A' },
  cutting: { Icon: PrunningIcon, color: '#2E7D32' },
  watering: { Icon: WateringIcon, color: '#4A90E2' },
  rotating: { Icon: RepottingIcon, color: '#FFB300' },
  misting: { Icon: MistIcon, color: '#6DADFF' },
};

/**
 * The list and the ring show the same five kinds in different orders. A new kind has to be added
 * to both arrays.
 */
const listOrder = careInOrder(['fertilizing', 'cutting', 'watering', 'rotating', 'misting']);
const ringOrder = careInOrder(['misting', 'cutting', 'rotating', 'watering', 'fertilizing']);

type CareBreakdownContentProps = { reminderActivity?: ReminderActivity; totalCareCount: number };

/** What the care of a period was made of. */
export const CareBreakdownContent = ({ reminderActivity, totalCareCount }: CareBreakdownContentProps) => (
  <View centerX space={normalizedSizes.size5} p={normalizedSizes.size5}>
    <SegmentedRingChart
      size={normalizedSizes.size48}
      gapAngle={normalizedSizes.size3}
      strokeWidth={normalizedSizes.size2_5}
      segments={ringOrder.map((type) => ({
        id: type,
        value: reminderActivity?.[type],
        color: careTypes[type].color,
      }))}
    >
      <AppIcon width={normalizedSizes.size17} height={normalizedSizes.size17} />
    </SegmentedRingChart>
    <View space={normalizedSizes.size3} style={{ alignSelf: 'stretch' }}>
      {listOrder.map((type) => {
        // A missing count is taken as 0 here, while the ring is passed undefined. With 3 waterings
        // out of a total of 4, the row reads 75%.
        const { Icon, color } = careTypes[type];
        return (
          <UsagePercentageItem
            key={type}
            icon={<Icon width={normalize(24)} height={normalize(24)} color={color} />}
            title={t(`plantStatistics:careTypes.${type}`)}
            value={toPercentage(reminderActivity?.[type] ?? 0, totalCareCount)}
          />
        );
      })}
    </View>
  </View>
);

const UsagePercentageItem = ({ icon, title, value }: { icon: ReactNode; title: string; value: number }) => (
  <View row centerX space={normalizedSizes.size3}>
    {icon}
    <View flex={1}>
      <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
        {title}
      </Text>
    </View>
    <Text variant="callout" weight="bold">
      {`${value}%`}
    </Text>
  </View>
);
