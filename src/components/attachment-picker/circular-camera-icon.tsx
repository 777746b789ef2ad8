import { CameraIcon } from '@/design-system/icons/attachment-icons';
import { colorTokens } from '@/design-system/tokens';
import { View } from '../view/view';

const { base, surface } = colorTokens;

/** A camera on a disc, as large as the picture of the photo library beside it. */
export function CircularCameraIcon({ circleColor = surface.backgroundSecondary, color = base.black }) {
  return (
    <View center width={34} height={34} radius={17} color={circleColor}>
      <CameraIcon color={color} />
    </View>
  );
}
