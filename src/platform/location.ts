import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';
import type { Address, Coordinates, Position } from './location-types';
import type { Permission } from './permission';

export type * from './location-types';

export const getLocationPermission = (): Promise<Permission> => getForegroundPermissionsAsync();
export const requestLocationPermission = (): Promise<Permission> => requestForegroundPermissionsAsync();
export const getPosition = (): Promise<Position> => getCurrentPositionAsync();

export async function reverseGeocode(coordinates: Coordinates): Promise<Address | null> {
  const [address] = await reverseGeocodeAsync(coordinates);
  return address ?? null;
}
