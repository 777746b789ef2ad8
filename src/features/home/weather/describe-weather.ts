import { convertKelvinTemperatureValue } from '@/core/units';
import type { Weather, WeatherByCity } from '../schemas';

/** The weather in the words and numbers that the header shows. */
export const describeWeather = (weather: Weather): Omit<WeatherByCity, 'city'> => ({
  temperature: convertKelvinTemperatureValue(weather.temperature),
  maximumTemperature: convertKelvinTemperatureValue(weather.maximumTemperature),
  minimumTemperature: convertKelvinTemperatureValue(weather.minimumTemperature),
  iconId: weather.icon,
});
