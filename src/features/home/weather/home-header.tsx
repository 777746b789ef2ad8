/*
 * Joins the place to its weather: the badge on the left reports each address it finds, and this
 * component fetches the weather there and hands the state of that request to the badge on the
 * right.
 */
import { StyleSheet } from 'react-native';
import { Header, View } from '@/components';
import { quietly } from '@/core/maintenance/quiet-requests';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { useLazyGetWeatherByCityQuery } from '../endpoints';
import { LocationBadge } from './location-badge';
import type { LocatedAddress } from './use-location';
import { WeatherBadge } from './weather-badge';

/** The place on the left, its weather on the right. */
export function HomeHeader() {
  // The lazy query sends nothing until a position is known. `fulfilledTimeStamp` travels along so
  // that the weather badge can tell today's answer from an older one.
  const [fetchWeather, { data, isError, isLoading, fulfilledTimeStamp }] = useLazyGetWeatherByCityQuery();
  const showWeatherAt = ({ location: { coords } }: LocatedAddress) =>
    quietly(fetchWeather({ latitude: coords.latitude, longitude: coords.longitude }));

  return (
    <View centerY style={styles.bar}>
      <Header
        enableSafeAreaInsets={false}
        LeftComponent={<LocationBadge onLocationReceived={showWeatherAt} />}
        RightComponent={
          <WeatherBadge data={data} arrivedAt={fulfilledTimeStamp} isError={isError} isLoading={isLoading} />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: normalize(30, 'height'), backgroundColor: colorTokens.base.white },
});
