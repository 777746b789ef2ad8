import { drawFrame } from './browser/camera-video';
import { getPhoneAnswers } from './browser/phone-answers';

const BRIGHTEST = 9999;

/** How bright the frame is that the camera preview shows now; null when the device can't tell. */
export function readLuminosity(): number | null {
  const { luminosity } = getPhoneAnswers();
  if (luminosity != null) return luminosity;

  // A few pixels give the same average as millions.
  const frame = drawFrame(32);
  const pixels = frame?.getContext('2d')?.getImageData(0, 0, frame.width, frame.height).data;
  if (!pixels) return null;
  let light = 0;
  for (let i = 0; i < pixels.length; i += 4) {
    const grey = (0.2126 * pixels[i]! + 0.7152 * pixels[i + 1]! + 0.0722 * pixels[i + 2]!) / 255;
    // Screens store brightness as the eye feels it; 2.2 turns it back into an amount of light.
    light += grey ** 2.2;
  }
  return (light / (pixels.length / 4)) * BRIGHTEST;
}
