import { requireOptionalNativeModule } from 'expo';

const luminosityModule = requireOptionalNativeModule<{ getLuminosity(): number | null }>('VerdletLuminosity');

/** How bright the frame is that the camera preview shows now; null when the device can't tell. */
export function readLuminosity(): number | null {
  return luminosityModule?.getLuminosity() ?? null;
}
