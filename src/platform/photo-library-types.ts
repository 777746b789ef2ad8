export interface PhotoOptions {
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
  /** From 0 to 1. */
  quality?: number;
  /** Lets the user cut the photo to a square. */
  squareCrop?: boolean;
}

export interface PickedImage {
  uri: string;
  width: number;
  height: number;
  /** In bytes. */
  fileSize?: number;
  fileName?: string | null;
  mimeType?: string;
}

/** `assets` is null when the user cancelled. */
export interface PhotoResult {
  assets: PickedImage[] | null;
}
