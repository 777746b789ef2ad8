import { useEffect } from 'react';
import { logEvent, selectOnboardingComplete } from '@/analytics';
import { useAppSelector } from '@/core/hooks';
import { prefetch } from '@/core/prefetch';
import { getLocationPermission, getPosition, requestLocationPermission } from '@/platform/location';
import { homeAPI } from '../endpoints';

/** Asks, once onboarding is over, whether the application may know the place, and fetches its weather. */
export function useLocalWeather() {
  const isOnboarded = useAppSelector(selectOnboardingComplete);

  useEffect(() => {
    if (!isOnboarded) return;
    const fetchLocalWeather = async () => {
      let permission = await getLocationPermission();
      if (!permission.isDecided) permission = await requestLocationPermission();
      // The request can be closed without an answer.
      if (!permission.isDecided) return;
      if (!permission.granted) return logEvent('location_not_allowed');
      logEvent('location_allowed');
      const { latitude, longitude } = (await getPosition()).coords;
      await prefetch(homeAPI.endpoints.getWeatherByCity, { latitude, longitude });
    };
    // Without a position there is no weather, and the header says so.
    fetchLocalWeather().catch(() => {});
  }, [isOnboarded]);
}
