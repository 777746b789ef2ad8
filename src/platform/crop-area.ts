export interface CropArea {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

/** Keeps an area inside a picture: moved first, so that it keeps its shape, and cut only when it is too large. */
export function clampCrop(area: CropArea, picture: { width: number; height: number }): CropArea {
  const width = Math.min(Math.max(1, Math.round(area.width)), picture.width);
  const height = Math.min(Math.max(1, Math.round(area.height)), picture.height);
  return {
    originX: Math.min(Math.max(0, Math.round(area.originX)), picture.width - width),
    originY: Math.min(Math.max(0, Math.round(area.originY)), picture.height - height),
    width,
    height,
  };
}
