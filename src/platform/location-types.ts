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

export interface LocationPermission extends Permission {
  /** Off until the user has answered for the first time. */
  isDecided: boolean;
}
