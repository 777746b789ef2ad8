import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';
import type { Permission } from './permission';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Position {
  coords: Coordinates;
}

export interface Address {
  city: string | null;
  region: string | null;
  country: string | null;
}

export const getLocationPermission = (): Promise<Permission> => getForegroundPermissionsAsync();
export const requestLocationPermission = (): Promise<Permission> => requestForegroundPermissionsAsync();
export const getPosition = (): Promise<Position> => getCurrentPositionAsync();

export async function reverseGeocode(coordinates: Coordinates): Promise<Address | null> {
  const [address] = await reverseGeocodeAsync(coordinates);
  return address ?? null;
}
