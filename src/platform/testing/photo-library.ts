import type { PhotoOptions, PhotoResult, PickedImage } from '../photo-library';
import { phone } from './phone';

export type { PhotoOptions, PhotoResult, PickedImage };

const pick = async (_options?: PhotoOptions): Promise<PhotoResult> => ({ assets: phone.pickedImages });

export const openPhotoLibrary = pick;
export const openSystemCamera = pick;
