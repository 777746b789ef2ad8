import ArrowUp from '@phosphor-icons/core/bold/arrow-up-bold.svg';
import Camera from '@phosphor-icons/core/fill/camera-fill.svg';
import CloudUpload from '@phosphor-icons/core/fill/cloud-arrow-up-fill.svg';
import EmptyImage from '@phosphor-icons/core/fill/image-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

const { base, foreground } = colorTokens;

export const ArrowUpIcon = createIcon(ArrowUp, { width: 14, height: 14, color: base.white });
export const CloudUploadIcon = createIcon(CloudUpload, { width: 34, height: 37, color: '#B7B7B7' });
export const EmptyImageIcon = createIcon(EmptyImage, {
  width: 26,
  height: 24,
  color: foreground.solidSecondary,
});
export const CameraIcon = createIcon(Camera, { width: 20, height: 20, opacity: 0.92, color: base.black });
