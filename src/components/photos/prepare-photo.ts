import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { cropImage, resizeImage } from '@/platform/image-work';

export { openPhotoLibrary as handleImagePicker } from '@/platform/photo-library';

const UPLOAD_HEIGHT = 2000;
/** The side of the square that the camera marks. */
export const SCAN_FRAME = normalize(340);
/** Where the scan frame begins, as a share of the photo's height. */
const SCAN_FRAME_TOP = 0.22;

/** Every photo goes out 2000 pixels high. One that is wider than high is squeezed, not turned or cut. */
export function rescaleImageForUpload(uri: string, width: number, height: number) {
  const ratio = Math.min(width, height) / Math.max(width, height);
  return resizeImage(uri, { width: Math.round(UPLOAD_HEIGHT * ratio), height: UPLOAD_HEIGHT });
}

/** Cuts a camera photo to the square that the scan frame showed. */
export function cropImageForUpload(uri: string, width: number, height: number) {
  const side = (SCAN_FRAME * width) / SCREEN_WIDTH;
  return cropImage(uri, {
    originX: Math.round((width - side) / 2),
    originY: Math.round(SCAN_FRAME_TOP * height),
    width: Math.round(side),
    height: Math.round(side),
  });
}
