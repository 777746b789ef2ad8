import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pickImage } from '@/components/form-rows/image-picker-registry';
import { CoverablePages } from '@/components/sheet/coverable-pages';
import * as photoLibrary from '@/platform/photo-library';
import { phone, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { ImagePickerProvider } from './image-picker-provider';

// All features come in one file, which takes its time.
jest.mock('../late-features', () => ({
  lateComponent: () =>
    jest.requireActual('@/components/attachment-picker/attachment-picker').AttachmentPicker,
}));

const photo = { uri: 'file:///leaf.jpg', width: 10, height: 10 };

beforeEach(() => {
  resetPhone();
  render(
    <Provider store={makeStore()}>
      <ImagePickerProvider>
        <CoverablePages>{null}</CoverablePages>
      </ImagePickerProvider>
    </Provider>,
  );
});

/** Opens the chooser and tells what the caller has been answered so far. */
async function ask() {
  const answers: unknown[] = [];
  await act(async () => {
    pickImage().then((image) => answers.push(image));
  });
  await screen.findByText('Photos');
  return answers;
}
const press = async (control: ReturnType<typeof screen.getByText>) => {
  await act(async () => void fireEvent.press(control));
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
};

it.each(['Camera', 'Photos'])('%s: answers with the photo', async (source) => {
  phone.pickedImages = [photo];
  const answers = await ask();
  await press(screen.getByText(source));
  expect(answers).toEqual([photo]);
  expect(screen.queryByText('Photos')).toBeNull();
});

it('answers with nothing when closed', async () => {
  const answers = await ask();
  await press(screen.getByLabelText('Close'));
  expect(answers).toEqual([null]);
});

it('stays open when the camera is refused or nothing is picked', async () => {
  phone.answerToRequests = { granted: false, canAskAgain: true };
  const answers = await ask();
  await press(screen.getByText('Camera'));
  await press(screen.getByText('Photos'));
  expect(answers).toEqual([]);
  expect(screen.getByText('Photos')).toBeOnTheScreen();
});

it('takes the photo of the first press, and none once it has closed', async () => {
  let take = (_: photoLibrary.PhotoResult) => {};
  const openPicker = () =>
    jest
      .spyOn(photoLibrary, 'openPhotoLibrary')
      // A phone has one picker.
      .mockResolvedValue({ assets: null })
      .mockImplementationOnce(() => new Promise((resolve) => (take = resolve)));
  const takePhoto = () => act(async () => take({ assets: [photo] }));

  openPicker();
  const first = await ask();
  await press(screen.getByText('Photos'));
  await press(screen.getByText('Photos'));
  await takePhoto();
  expect(first).toEqual([photo]);

  openPicker();
  await ask();
  await press(screen.getByText('Photos'));
  await press(screen.getByLabelText('Close'));
  const next = await ask();
  await takePhoto();
  expect(next).toEqual([]);
});

it('lets nobody wait for ever', async () => {
  const first = await ask();
  const second = await ask();
  expect([first, second]).toEqual([[null], []]);
});
