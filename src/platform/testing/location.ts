import type { Address, Coordinates, Position } from '../location';
import type { Permission } from '../permission';
import { phone } from './phone';

export type { Address, Coordinates, Position };

export const getLocationPermission = async (): Promise<Permission> => phone.permissions.location;

export async function requestLocationPermission(): Promise<Permission> {
  phone.permissions.location = phone.answerToRequests;
  return phone.answerToRequests;
}

export const getPosition = async (): Promise<Position> => ({ coords: phone.position });
export const reverseGeocode = async (_coordinates: Coordinates): Promise<Address | null> => phone.address;
