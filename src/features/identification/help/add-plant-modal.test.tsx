import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { createRef } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import type { SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { setCurrentGroup } from '@/features/my-garden/slice';
import * as photoLibrary from '@/platform/photo-library';
import { phone, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { addCapturedImage, setIdentificationType } from '../slice';
import { AddPlantModal } from './add-plant-modal';

const group = { id: '7', name: 'Balcony', count: 2 };
let store: ReturnType<typeof makeStore>;
const navigate = jest.spyOn(router, 'navigate').mockImplementation(() => {});
const chooser = jest.spyOn(photoLibrary, 'openPhotoLibrary');

beforeEach(() => {
  resetPhone();
  jest.clearAllMocks();
  store = makeStore();
  store.dispatch(setCurrentGroup(group));
  // What another identification left behind.
  store.dispatch(setIdentificationType('mushroom'));
  store.dispatch(
    addCapturedImage({ originalPhotoURL: 'file:///old.jpg', rescaledPhotoURL: 'file:///old.jpg' }),
  );
  const sheet = createRef<SheetHandle>();
  render(
    <Provider store={store}>
      <SheetHost>
        <AddPlantModal sheetRef={sheet} />
      </SheetHost>
    </Provider>,
  );
  act(() => sheet.current?.show());
});

const choose = async (title: string, presses = 1) => {
  for (let i = 0; i < presses; i++) fireEvent.press(screen.getByText(title));
  await act(() => new Promise((resolve) => setTimeout(resolve)));
};
const isOpen = () => screen.queryByText('Add Plant') !== null;

it('a chosen photo takes the place of older ones, and goes out once however often the card is pressed', async () => {
  phone.pickedImages = [{ uri: 'file:///leaf.jpg', width: 600, height: 800 }];
  await choose('Choose from Gallery', 2);
  const { capturedImages, identificationType, captureSource } = store.getState().identification;
  expect(capturedImages).toHaveLength(1);
  expect(capturedImages[0]?.originalPhotoURL).not.toContain('old');
  expect({ identificationType, captureSource }).toEqual({
    identificationType: 'plant',
    captureSource: 'gallery',
  });
  expect(chooser).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls).toEqual([
    [{ pathname: '/identification-process', params: { referrer: 'add-plant-modal' } }],
  ]);
  expect(isOpen()).toBe(false);
  expect(store.getState().myGarden.currentGroup).toEqual(group);
});

it('whoever chooses no photo finds everything as it was', async () => {
  const before = store.getState().identification;
  phone.pickedImages = null;
  await choose('Choose from Gallery');
  expect(store.getState().identification).toEqual(before);
  expect(navigate).not.toHaveBeenCalled();
  expect(isOpen()).toBe(true);
});

it('leads to the camera even without its permission', async () => {
  phone.permissions.camera = { granted: false, canAskAgain: false };
  phone.answerToRequests = phone.permissions.camera;
  await choose('Take a Photo');
  expect(navigate.mock.calls).toEqual([
    [{ pathname: '/identification-camera', params: { openFor: 'plant' } }],
  ]);
  expect(isOpen()).toBe(false);
});

it.each([
  {
    what: 'a press beside the sheet',
    leave: () => fireEvent.press(screen.getByLabelText('Bottom sheet backdrop')),
  },
  { what: 'going back', leave: () => act(() => DeviceEventEmitter.emit('hardwareBackPress')) },
])('$what gives up the group too', ({ leave }) => {
  leave();
  expect(isOpen()).toBe(false);
  expect(store.getState().myGarden.currentGroup).toBeNull();
});
