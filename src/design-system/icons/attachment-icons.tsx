import ArrowUp from '@phosphor-icons/core/bold/arrow-up-bold.svg';
import Camera from '@phosphor-icons/core/fill/camera-fill.svg';
import CloudUpload from '@phosphor-icons/core/fill/cloud-arrow-up-fill.svg';
import EmptyImage from '@phosphor-icons/core/fill/image-fill.svg';
import { View } from '@/components/view/view';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

const { base, foreground, surface } = colorTokens;

export const ArrowUpIcon = createIcon(ArrowUp, { width: 14, height: 14, color: base.white });
export const CloudUploadIcon = createIcon(CloudUpload, { width: 34, height: 37, color: '#B7B7B7' });
export const EmptyImageIcon = createIcon(EmptyImage, {
  width: 26,
  height: 24,
  color: foreground.solidSecondary,
});
const CameraIcon = createIcon(Camera, { width: 20, height: 20, opacity: 0.92, color: base.black });

/** A camera on a disc, as large as the picture of the photo library beside it. */
export function CircularCameraIcon({ circleColor = surface.backgroundSecondary, color = base.black }) {
  return (
    <View center width={34} height={34} radius={17} color={circleColor}>
      <CameraIcon color={color} />
    </View>
  );
}
