import { getPhoneAnswers } from './browser/phone-answers';
import type { Address, Coordinates, LocationPermission, Position } from './location-types';

export type * from './location-types';

function readPosition(): Promise<Position> {
  return new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject));
}

export async function getLocationPermission(): Promise<LocationPermission> {
  const { location } = getPhoneAnswers();
  if (location !== undefined) return { granted: location !== null, canAskAgain: false, isDecided: true };
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return { granted: state === 'granted', canAskAgain: state === 'prompt', isDecided: state !== 'prompt' };
}

/** A browser asks its user when the position is read, and at no other time. */
export async function requestLocationPermission(): Promise<LocationPermission> {
  const permission = await getLocationPermission();
  if (!permission.canAskAgain) return permission;
  await readPosition().catch(() => {});
  return getLocationPermission();
}

export async function getPosition(_mayOfferService = false): Promise<Position> {
  const { location } = getPhoneAnswers();
  return location ? { coords: location } : readPosition();
}

/** A browser knows no addresses: without a scripted one every part stays empty. */
export async function reverseGeocode(_coordinates: Coordinates): Promise<Address | null> {
  const { location } = getPhoneAnswers();
  return { city: location?.city ?? null, region: location?.region ?? null, country: null };
}
