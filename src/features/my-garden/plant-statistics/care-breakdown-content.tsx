import type { ReactNode } from 'react';
import { AppIcon, SegmentedRingChart, Text, View } from '@/components';
import { t } from '@/core/translations';
import type { IconProps } from '@/design-system/icons/create-icon';
import { MistIcon } from '@/design-system/icons/mist-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { FertilizingIcon, PrunningIcon, RepottingIcon, WateringIcon } from './icons';
import { type ReminderActivity, toPercentage } from './statistics';

const careTypes = [
  { type: 'fertilizing', Icon: FertilizingIcon, color: '#75604A' },
  { type: 'cutting', Icon: PrunningIcon, color: '#2E7D32' },
  { type: 'watering', Icon: WateringIcon, color: '#4A90E2' },
  { type: 'rotating', Icon: RepottingIcon, color: '#FFB300' },
  { type: 'misting', Icon: MistIcon, color: '#6DADFF' },
] as const satisfies { type: keyof ReminderActivity; Icon: (props: IconProps) => ReactNode; color: string }[];

const ringOrder = ['misting', 'cutting', 'rotating', 'watering', 'fertilizing'] as const;
const colorOf = Object.fromEntries(careTypes.map(({ type, color }) => [type, color]));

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
        color: colorOf[type] ?? '',
      }))}
    >
      <AppIcon width={normalizedSizes.size17} height={normalizedSizes.size17} />
    </SegmentedRingChart>
    <View space={normalizedSizes.size3} style={{ alignSelf: 'stretch' }}>
      {careTypes.map(({ type, Icon, color }) => (
        <UsagePercentageItem
          key={type}
          icon={<Icon width={normalize(24)} height={normalize(24)} color={color} />}
          title={t(`plantStatistics:careTypes.${type}`)}
          value={toPercentage(reminderActivity?.[type] ?? 0, totalCareCount)}
        />
      ))}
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
