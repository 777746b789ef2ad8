import { render } from '@testing-library/react-native';
import { Component, createRef } from 'react';
import { type CameraHandle, CameraPreview } from './camera';

const photo = { uri: 'file:///leaf.jpg', width: 3, height: 4 };
let open: () => void;

/** As on Android: what is asked before the camera is open is never answered. */
class MockCameraView extends Component<{ onCameraReady: () => void }> {
  isOpen = false;

  componentDidMount() {
    open = () => {
      this.isOpen = true;
      this.props.onCameraReady();
    };
  }

  takePictureAsync() {
    return this.isOpen ? Promise.resolve(photo) : new Promise(() => {});
  }

  render() {
    return null;
  }
}

jest.mock('expo-camera', () => ({
  get CameraView() {
    return MockCameraView;
  },
}));

it('takes the photo that was asked for while the camera was still opening', async () => {
  const camera = createRef<CameraHandle>();
  render(<CameraPreview ref={camera} device={{ position: 'back', hasFlash: true }} />);
  const taken = camera.current?.takePhoto();
  open();
  expect(await taken).toEqual(photo);
});
