/*
 * Shows today's temperature with its range and icon. Weather stored in the slice comes before the
 * answer to the header's request, and both count only if they arrived since the morning that the
 * badge remembers.
 */
import { useState } from 'react';
import { Skeleton, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import type { ResponseEnvelope } from '@/core/schemas';
import { useNewDay } from '@/core/use-new-day';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import type { Weather } from '../schemas';
import { selectHome } from '../slice';
import { describeWeather } from './describe-weather';
import { WeatherIcon } from './weather-icon';

type WeatherBadgeProps = {
  data?: ResponseEnvelope<Weather>;
  arrivedAt?: number;
  isError: boolean;
  isLoading: boolean;
};

/**
 * `setHours` returns milliseconds, which compare directly with the arrival times.
 */
const startOfDay = () => new Date().setHours(0, 0, 0, 0);

/** The stored weather of today; until there is some, what the header's own request brought. */
export function WeatherBadge({ data, arrivedAt, isError, isLoading }: WeatherBadgeProps) {
  const { weatherByCity } = useAppSelector(selectHome);
  // Passed as a function, so React calls it for the first state only.
  const [morning, setMorning] = useState(startOfDay);
  // Not at midnight, when nobody asks for new weather yet.
  useNewDay(() => setMorning(startOfDay()));
  // A missing time counts as 0, the year 1970, and so never as today.
  const isOfToday = (time = 0) => time >= morning;
  const stored = isOfToday(weatherByCity?.arrivedAt) ? weatherByCity : null;
  // The query can keep its last good data after a later request fails, hence the check of
  // `isError` beside `data`.
  const isAnswered = data?.success && !isError && isOfToday(arrivedAt);
  const weather = stored ?? (isAnswered ? describeWeather(data.data) : undefined);

  // Weather stored today stays visible while the request runs; the skeleton is only for having
  // none.
  if (!stored && isLoading) {
    return (
      <Skeleton
        width={normalize(112)}
        height={normalizedSizes.size6}
        radius={normalizedSizes.size1_5}
        duration={350}
      />
    );
  }
  // A device that prefers neither degree gets no numbers.
  if (!weather?.temperature) return null;
  return (
    <View row centerX space={normalizedSizesWidth.size1}>
      <Text variant="callout" weight="semibold">
        {weather.temperature}
      </Text>
      <Text variant="callout" color={colorTokens.foreground.lowEmphasis}>
        {`(${weather.minimumTemperature} · ${weather.maximumTemperature})`}
      </Text>
      <WeatherIcon iconType={weather.iconId} />
    </View>
  );
}
