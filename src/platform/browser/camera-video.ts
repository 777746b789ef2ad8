// The camera preview on the screen, if there is one. The light meter measures its frames.
let video: HTMLVideoElement | null = null;

/** Takes the element's frames until the returned function is called, or another element comes. */
export function setCameraVideo(element: HTMLVideoElement): () => void {
  video = element;
  return () => {
    if (video === element) video = null;
  };
}

/** Draws the frame that is shown now, at its own size or smaller; null while there is none. */
export function drawFrame(largestSide = Number.POSITIVE_INFINITY): HTMLCanvasElement | null {
  if (!video || video.readyState < video.HAVE_CURRENT_DATA) return null;
  const { videoWidth, videoHeight } = video;
  const scale = Math.min(1, largestSide / Math.max(videoWidth, videoHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(videoWidth * scale);
  canvas.height = Math.round(videoHeight * scale);
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  return canvas;
}
