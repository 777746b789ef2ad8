import { Skeleton, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import type { ResponseEnvelope } from '@/core/schemas';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import type { Weather } from '../schemas';
import { selectHome } from '../slice';
import { describeWeather } from './describe-weather';
import { WeatherIcon } from './weather-icon';

type WeatherBadgeProps = { data?: ResponseEnvelope<Weather>; isError: boolean; isLoading: boolean };

/** The stored weather; until there is some, what the header's own request brought. */
export function WeatherBadge({ data, isError, isLoading }: WeatherBadgeProps) {
  const { weatherByCity } = useAppSelector(selectHome);
  const weather = weatherByCity ?? (data?.success && !isError ? describeWeather(data.data) : undefined);

  if (!weatherByCity && isLoading) {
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
