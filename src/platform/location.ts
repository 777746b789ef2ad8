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
export const getPosition = (): Promise<Position> => getCurrentPositionAsync();

export async function reverseGeocode(coordinates: Coordinates): Promise<Address | null> {
  const [address] = await reverseGeocodeAsync(coordinates);
  return address ?? null;
}
