/*
 * Runs the phone's camera preview against a mocked camera and image library, inside a router so
 * that another page can cover it. The mocked camera hands out `openCamera`, with which a test
 * decides when the camera becomes ready. Pictures are nothing but sizes here: `mockPhoto` sets
 * what is taken, and `mockIsTooLarge` whether the manipulator refuses it.
 */
import { router, Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { Component, createRef } from 'react';
import { View } from 'react-native';
import { type CameraHandle, CameraPreview } from './camera';

const photo = { uri: 'file:///leaf.jpg', width: 3000, height: 4000 };
let mockPhoto: typeof photo;
let mockIsTooLarge: boolean;
let openCamera: () => void;

/** As on Android: what is asked before the camera is open is never answered. */
class MockCameraView extends Component<{ onCameraReady: () => void }> {
  isOpen = false;

  componentDidMount() {
    openCamera = () => {
      this.isOpen = true;
      this.props.onCameraReady();
    };
  }

  takePictureAsync() {
    return this.isOpen ? Promise.resolve(mockPhoto) : new Promise(() => {});
  }

  render() {
    return <View testID="camera" />;
  }
}

/** A picture of which only the size is known. */
class MockPicture {
  constructor(private size: { width: number; height: number }) {}
  /**
   * The height follows from the width: 4000 by 3000, resized to a width of 2000, becomes 2000 by
   * 1500, and `rotate` makes that 1500 by 2000.
   */
  resize = ({ width }: { width: number }) =>
    new MockPicture({ width, height: (width * this.size.height) / this.size.width });
  rotate = () => new MockPicture({ width: this.size.height, height: this.size.width });
  renderAsync = async () => this;
  saveAsync = async () => ({ ...this.size, uri: 'file:///turned.jpg' });
}

jest.mock('expo-camera', () => ({
  // A getter, because the factory runs while the imports load, before the class exists; rendering
  // reads it later.
  get CameraView() {
    return MockCameraView;
  },
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate(source: string | MockPicture) {
      if (source instanceof MockPicture) return source;
      // Refuses only a path: a picture that is already loaded, as `Image.loadAsync` gives it, has
      // returned above.
      if (mockIsTooLarge) throw new Error('Out of memory');
      return new MockPicture(mockPhoto);
    },
  },
}));
jest.mock('expo-image', () => ({ Image: { loadAsync: async () => new MockPicture(mockPhoto) } }));

const camera = createRef<CameraHandle>();

beforeEach(() => {
  mockPhoto = photo;
  renderRouter({
    _layout: () => <Stack />,
    index: () => <CameraPreview ref={camera} device={{ position: 'back', hasFlash: true }} />,
    search: () => null,
  });
});

it('takes the photo that was asked for while the camera was still opening', async () => {
  const asked = camera.current?.takePhoto();
  openCamera();
  // The first look found the camera closed; `waitForCamera` looks again after 50 ms.
  await jest.advanceTimersByTimeAsync(50);
  expect(await asked).toEqual(photo);
});

it.each([
  ['whole', false],
  ['smaller where the phone refuses it whole', true],
])('turns what a phone held sideways has taken, and keeps its proportions: %s', async (_, isTooLarge) => {
  mockIsTooLarge = isTooLarge;
  // Wider than tall in an upright window, which is what makes `takePhoto` turn the photo.
  mockPhoto = { ...photo, width: 4000, height: 3000 };
  openCamera();
  expect(await camera.current?.takePhoto()).toEqual({ uri: 'file:///turned.jpg', width: 1500, height: 2000 });
});

it('opens anew when the page that has covered it is left', () => {
  // Hidden elements count too, since a covered page can be hidden while its camera is still
  // mounted.
  const isOpen = () => screen.queryByTestId('camera', { includeHiddenElements: true }) !== null;
  act(() => router.push('/search'));
  // The next page is still on its way.
  expect(isOpen()).toBe(true);
  act(() => jest.advanceTimersByTime(1000));
  expect(isOpen()).toBe(false);
  act(() => router.back());
  expect(isOpen()).toBe(true);
});
