import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  PermissionStatus,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';
import type { Address, Coordinates, LocationPermission, Position } from './location-types';

export type * from './location-types';

const read = ({ granted, canAskAgain, status }: LocationPermissionResponse): LocationPermission => ({
  granted,
  canAskAgain,
  isDecided: status !== PermissionStatus.UNDETERMINED,
});

export const getLocationPermission = async () => read(await getForegroundPermissionsAsync());
export const requestLocationPermission = async () => read(await requestForegroundPermissionsAsync());

/**
 * Where the location service is off, Android can offer to turn it on. Its dialog sends the application to the
 * background for a moment, so that whoever reads the position again on return must not bring it up again.
 */
export const getPosition = (mayOfferService = false): Promise<Position> =>
  getCurrentPositionAsync({ mayShowUserSettingsDialog: mayOfferService });

export async function reverseGeocode(coordinates: Coordinates): Promise<Address | null> {
  const [address] = await reverseGeocodeAsync(coordinates);
  return address ?? null;
}
