import type { PropsWithChildren } from 'react';
import { View } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { CameraControlPanel } from './camera-control-panel';
import { CameraFeatureTypeSwitch } from './camera-feature-type-switch';
import { CameraTopPanel } from './camera-top-panel';
import { IdentificationTypeSelector } from './identification-type-selector';

const nothing = () => {};

const Dark = ({ children }: PropsWithChildren) => (
  <View py={normalizedSizes.size4} color={colorTokens.base.black}>
    {children}
  </View>
);

const gallery: Gallery = {
  title: 'Camera panels',
  states: {
    'above the picture': () => (
      <View height={normalizedSizes.size24}>
        <CameraTopPanel onClosePress={nothing} onCameraSwitchPress={nothing} />
      </View>
    ),
    'one photo or several': () => <CameraFeatureTypeSwitch type="plant" onChange={nothing} />,
    'for diseases': () => (
      <Dark>
        <CameraFeatureTypeSwitch type="disease" onChange={nothing} />
      </Dark>
    ),
    'kinds and shutter': () => (
      <Dark>
        <IdentificationTypeSelector onChange={nothing} />
        <CameraControlPanel onCameraShotPress={nothing} onGalleryPress={nothing} onInfoPress={nothing} />
      </Dark>
    ),
  },
};

export default gallery;
