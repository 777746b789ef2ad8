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

/** A browser knows no towns: without a scripted one the coordinates stand for it. */
export async function reverseGeocode({ latitude, longitude }: Coordinates): Promise<Address | null> {
  const { city = null, region = null } = getPhoneAnswers().location ?? {};
  const place = `${latitude.toFixed(2)}, ${longitude.toFixed(2)}`;
  return { city, region: region ?? (city ? null : place), country: null };
}
