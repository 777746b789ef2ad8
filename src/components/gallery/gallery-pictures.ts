import { settings } from '@/platform/settings';

/** A picture of the local services' catalogue, for galleries. */
export const plantPicture = (name: string) => `${settings.picturesUrl}/small/${name}.webp`;
