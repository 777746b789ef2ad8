import type { Address, Coordinates, LocationPermission, Position } from '../location';
import { phone } from './phone';

export type { Address, Coordinates, LocationPermission, Position };

export const getLocationPermission = async (): Promise<LocationPermission> => phone.permissions.location;

export async function requestLocationPermission(): Promise<LocationPermission> {
  phone.permissions.location = { ...phone.answerToRequests, isDecided: true };
  return phone.permissions.location;
}

export const getPosition = async (_mayOfferService = false): Promise<Position> => ({
  coords: phone.position,
});
export const reverseGeocode = async (_coordinates: Coordinates): Promise<Address | null> => phone.address;
