import Camera from '@phosphor-icons/core/fill/camera-fill.svg';
import Gallery from '@phosphor-icons/core/fill/image-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const HandCameraIcon = createIcon(Camera, { width: 26, height: 26, color: colorTokens.base.black });
export const GalleryIcon = createIcon(Gallery, { width: 24, height: 21, color: colorTokens.base.black });
