import { saveCanvas } from './browser/save-canvas';
import { type CropArea, clampCrop } from './crop-area';

export interface ImageFile {
  uri: string;
  width: number;
  height: number;
}

export type { CropArea };

async function load(uri: string): Promise<HTMLImageElement> {
  const image = new Image();
  // Without this, a canvas with a picture of another origin can't be saved.
  image.crossOrigin = 'anonymous';
  image.src = uri;
  await image.decode();
  return image;
}

/** Draws a part of a picture at a new size. The library would first save the whole picture as a large PNG. */
async function draw(
  image: HTMLImageElement,
  area: CropArea,
  width: number,
  height: number,
  type = 'image/jpeg',
): Promise<ImageFile> {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser cannot draw pictures');
  context.imageSmoothingQuality = 'high';
  if (type === 'image/jpeg') {
    // A JPEG would show what is transparent as black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
  }
  context.drawImage(image, area.originX, area.originY, area.width, area.height, 0, 0, width, height);
  return saveCanvas(canvas, type);
}

/** Saves a resized copy as a JPEG; a side that is left out follows the picture's proportions. */
export async function resizeImage(
  uri: string,
  size: { width?: number; height?: number },
): Promise<ImageFile> {
  return drawWhole(await load(uri), size);
}

/** Saves a copy of at most that width, without what the camera has noted beside the picture, such as the place. */
export async function copyImage(
  uri: string,
  format: 'jpeg' | 'png' | 'webp',
  maxWidth: number,
): Promise<ImageFile> {
  const image = await load(uri);
  return drawWhole(image, { width: Math.min(image.naturalWidth, maxWidth) }, `image/${format}`);
}

function drawWhole(image: HTMLImageElement, size: { width?: number; height?: number }, type?: string) {
  const { naturalWidth, naturalHeight } = image;
  const width = size.width ?? ((size.height ?? naturalHeight) * naturalWidth) / naturalHeight;
  const height = size.height ?? (width * naturalHeight) / naturalWidth;
  const whole = { originX: 0, originY: 0, width: naturalWidth, height: naturalHeight };
  return draw(image, whole, Math.round(width), Math.round(height), type);
}

/** Saves a part of a picture as a JPEG. What reaches beyond the picture is left out. */
export async function cropImage(uri: string, area: CropArea): Promise<ImageFile> {
  const image = await load(uri);
  const inside = clampCrop(area, { width: image.naturalWidth, height: image.naturalHeight });
  return draw(image, inside, inside.width, inside.height);
}
