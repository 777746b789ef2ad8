import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  PermissionStatus,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';
import { keyValueStore } from './key-value-store';
import { getLocale } from './locale';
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

const searches = new Map<string, Promise<Address | null>>();

/**
 * The search for an address holds up all of Expo's modules, the camera among them, and on a weak line for seconds
 * (`LocationModule.reverseGeocode`). So each square kilometre is looked up once, for all who ask and for later starts.
 */
export async function reverseGeocode({ latitude, longitude }: Coordinates): Promise<Address | null> {
  const square = `address-${getLocale().languageCode}-${latitude.toFixed(2)},${longitude.toFixed(2)}`;
  const known = keyValueStore.getString(square);
  if (known) return JSON.parse(known);
  const search = searches.get(square) ?? findAddress(square, { latitude, longitude });
  searches.set(square, search);
  return search.finally(() => searches.delete(square));
}

async function findAddress(square: string, coordinates: Coordinates): Promise<Address | null> {
  const [found] = await reverseGeocodeAsync(coordinates);
  if (!found) return null;
  const { city, region, country } = found;
  // One that names no place may do so another time.
  if (city || region) keyValueStore.set(square, JSON.stringify({ city, region, country }));
  return { city, region, country };
}
