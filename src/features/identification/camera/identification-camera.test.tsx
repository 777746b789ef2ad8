import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { registerToast } from '@/core/toast';
import { ThemeProvider } from '@/design-system/theme';
import type { Classifier } from '@/platform/classifier';
import * as imageWork from '@/platform/image-work';
import * as photoLibrary from '@/platform/photo-library';
import { phone, resetPhone, tellPhoneChange } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { resetCapturedImages, setCameraPermissionStatus, setIdentificationResult } from '../slice';
import { IdentificationCamera } from './identification-camera';

let store: ReturnType<typeof makeStore>;
/**
 * Reads the store at the moment of the call, so it also works outside a component.
 */
const takenPhotos = () => store.getState().identification.capturedImages.length;

/** How many photos the processing screen found, each time it was opened. */
const opened = jest.fn();
/**
 * The effect runs once per mount. Calls equal to [[1]] therefore mean that the screen opened once
 * and found one photo; [[3]] means one opening with a complete set.
 */
function Processing() {
  useEffect(() => opened(takenPhotos()), []);
  return null;
}

const picture = (name: string) => ({ uri: `file:///${name}.jpg`, width: 600, height: 800 });
/**
 * The async variant lets promises settle between timers, which the capture needs: it alternates
 * between awaited work and timeouts.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Several elements may share a label, as the delete buttons of a set do; the first one is pressed.
 */
const press = (label: string) => fireEvent.press(screen.getAllByLabelText(label)[0]!);

async function shoot(name: string) {
  phone.photo = picture(name);
  press('Take a Photo');
  await wait(800);
}

// The camera is pushed on top of an index page, so that going back has somewhere to lead. The last
// wait outlasts the second in which the shutter is still disabled.
beforeEach(async () => {
  jest.useFakeTimers();
  resetPhone();
  opened.mockClear();
  store = makeStore();
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <ThemeProvider>
            <SheetHost>
              <Stack />
            </SheetHost>
          </ThemeProvider>
        </Provider>
      ),
      index: () => null,
      'identification-camera': IdentificationCamera,
      'identification-process': Processing,
      'identification-tips': () => null,
    },
    { initialUrl: '/' },
  );
  act(() => router.push('/identification-camera'));
  await wait(1000);
});
// Spies on the image work, the photo library and the console are undone here, so that none reaches
// the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// With no pause the second press comes before the first has got anywhere; after 300 ms it falls
// into the slowed resizing, which takes 1500 ms. The final 5000 ms would leave time for a second
// photo to be prepared and sent, if one had been accepted.
it.each([
  { label: 'Take a Photo', pause: 0 },
  { label: 'Take a Photo', pause: 300 },
  { label: 'Photos', pause: 0 },
  { label: 'Photos', pause: 300 },
])('$label, pressed again after $pause ms, prepares and sends one photo', async ({ label, pause }) => {
  // The real function is taken out before the spy replaces it; called through the module, the
  // replacement would call itself.
  const { resizeImage } = imageWork;
  const slowResize = jest.spyOn(imageWork, 'resizeImage').mockImplementation(async (uri, size) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return resizeImage(uri, size);
  });
  phone.pickedImages = [picture('leaf')];
  press(label);
  await wait(pause);
  press(label);
  await wait(5000);
  expect(slowResize).toHaveBeenCalledTimes(1);
  expect(opened.mock.calls).toEqual([[1]]);
});

// Coming back from the tips starts the second anew. The first press comes at 900 ms and is
// ignored; shoot then waits 800 ms, so the next one comes at 1700 ms and counts.
it('takes no photo for a second after it came up, the first time and again', async () => {
  act(() => router.push('/identification-tips'));
  act(() => router.back());
  await wait(900);
  await shoot('by accident');
  expect(opened).not.toHaveBeenCalled();
  await shoot('leaf');
  expect(opened.mock.calls).toEqual([[1]]);
});

it('waits with its introduction until its own page is in front: the camera may be allowed on another', () => {
  act(() => router.push('/identification-tips'));
  act(() => void store.dispatch(setCameraPermissionStatus(true)));
  expect(screen.queryByText('Center your plant')).toBeNull();
  act(() => router.back());
  expect(screen.getByText('Center your plant')).toBeVisible();

  // Put off, it doesn't come back after each page.
  fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));
  // The tap on the backdrop left the tutorial unacknowledged, so it is still due. Mere loss and
  // return of focus must not bring it up again.
  act(() => router.push('/identification-tips'));
  act(() => router.back());
  expect(screen.queryByText('Center your plant')).toBeNull();
});

// The camera is not in front when dismissAll removes it together with the tips, so the results
// have to be emptied on closing and not on losing focus.
it('takes its results along when it closes beneath another page', () => {
  act(() => router.push('/identification-tips'));
  const result = { id: 7, name: 'Mint', botanicalName: 'Mentha', thumbnail: { url: '' } };
  act(() => void store.dispatch(setIdentificationResult([result, { ...result, id: 8 }])));
  act(() => router.dismissAll());
  expect(store.getState().identification.identificationResult).toEqual([]);
});

// Offline, with the classifier allowed, a plant can be identified but a weed is refused. Where the
// classifier is not allowed, the weed is sent even offline. An unknown connection, null, doesn't
// count as offline.
it.each([
  { isConnected: false, onDeviceModelEnabled: true, kind: 'Plant', sent: [[1]] },
  { isConnected: false, onDeviceModelEnabled: true, kind: 'Weed', sent: [] },
  { isConnected: false, onDeviceModelEnabled: false, kind: 'Weed', sent: [[1]] },
  { isConnected: null, onDeviceModelEnabled: true, kind: 'Weed', sent: [[1]] },
])('connected: $isConnected, classifier allowed: $onDeviceModelEnabled: $kind sends $sent', async (row) => {
  const toast = { show: jest.fn(), hide: jest.fn() };
  registerToast(toast);
  phone.classifier = {} as Classifier;
  phone.connection = { ...phone.connection, isConnected: row.isConnected };
  // The connection has to be changed first: this call tells the listeners, who then read the new
  // value.
  act(tellPhoneChange);
  const { values } = store.getState().remoteConfig;
  const { onDeviceModelEnabled } = row;
  act(() => store.dispatch(setRemoteConfig({ ...values, onDeviceModelEnabled })));

  fireEvent.press(screen.getByText(row.kind));
  await shoot('leaf');
  expect(opened.mock.calls).toEqual(row.sent);
  // Once for the choice, once for the shutter.
  expect(toast.show).toHaveBeenCalledTimes(row.sent.length ? 0 : 2);
});

// The failure is played by the resizing, which rejects after 5000 ms. At 100 ms the user stays or
// goes back, and the second wait passes the rejection in both cases.
it.each([
  { whoever: 'waits for it', happen: () => {}, told: 1 },
  { whoever: 'has left', happen: () => router.back(), told: 0 },
])('of a camera that does not open, whoever $whoever hears $told times', async ({ happen, told }) => {
  const toast = { show: jest.fn(), hide: jest.fn() };
  registerToast(toast);
  // The capture logs its failure as well as showing it; the expected error is kept out of the test
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(imageWork, 'resizeImage').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    throw new Error('The camera does not open');
  });
  press('Take a Photo');
  await wait(100);
  act(happen);
  await wait(5000);
  expect(toast.show).toHaveBeenCalledTimes(told);
});

describe('a set', () => {
  // The switch slides for 300 ms, and 400 ms lets it come to rest before a test begins.
  beforeEach(async () => {
    fireEvent.press(screen.getByText('Multiple'));
    await wait(400);
  });

  // Free slots are 3 minus the photos taken plus those removed: two taken and one removed leave 3
  // - 2 + 1 = 2.
  it.each([
    { taken: [], removed: 0, free: 3 },
    { taken: ['a'], removed: 0, free: 2 },
    { taken: ['a', 'b'], removed: 0, free: 1 },
    { taken: ['a', 'b'], removed: 1, free: 2 },
    { taken: ['a', 'b'], removed: 2, free: 3 },
  ])(
    'of $taken.length photos without $removed of them has room for $free',
    async ({ taken, removed, free }) => {
      // Without a replacement the spy only records, and the library still returns the photos set
      // on the phone.
      const open = jest.spyOn(photoLibrary, 'openPhotoLibrary');
      for (const name of taken) await shoot(name);
      for (let i = 0; i < removed; i++) press('Delete');
      expect(screen.queryAllByLabelText('Delete')).toHaveLength(3 - free);

      // As many photos are picked as there is room for, so each row ends with a full set that is
      // sent.
      phone.pickedImages = ['c', 'd', 'e'].slice(0, free).map(picture);
      press('Photos');
      await wait(100);
      expect(open).toHaveBeenCalledWith(expect.objectContaining({ selectionLimit: free }));
      expect(screen.getAllByLabelText('Delete')).toHaveLength(3);
      await wait(1000);
      expect(opened.mock.calls).toEqual([[3]]);
    },
  );

  // After 100 ms all three photos are in the store, but the 750 ms before sending are still
  // running. Whatever happens now falls into that gap, and the 2000 ms afterwards would reveal a
  // timer that wasn't cancelled.
  it.each([
    { meanwhile: 'nothing happens', happen: () => {}, sent: [[3]] },
    { meanwhile: 'the camera is left', happen: () => router.back(), sent: [] },
    { meanwhile: 'another screen opens', happen: () => router.push('/identification-tips'), sent: [] },
    { meanwhile: 'the photos go', happen: () => store.dispatch(resetCapturedImages()), sent: [] },
  ])(
    "that is complete is sent after the last photo's flight, if meanwhile $meanwhile: $sent",
    async ({ happen, sent }) => {
      phone.pickedImages = ['a', 'b', 'c'].map(picture);
      press('Photos');
      await wait(100);
      expect(takenPhotos()).toBe(3);
      act(happen);
      await wait(2000);
      expect(opened.mock.calls).toEqual(sent);
    },
  );
});
