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
