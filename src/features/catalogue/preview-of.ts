import type { Media } from '@/core/schemas';

/** The address of a picture's smallest rendition, which is there long before the picture itself. */
export const previewOf = ({ formats }: Pick<Media, 'formats'>) =>
  formats?.thumbnail?.url ?? formats?.small?.url;
