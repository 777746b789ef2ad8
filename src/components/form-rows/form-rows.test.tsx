import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { registerToast } from '@/core/toast';
import { colorTokens } from '@/design-system/tokens';
import * as fileStore from '@/platform/file-store';
import type { PickedImage } from '@/platform/photo-library';
import { auth } from '@/platform/testing/identity';
import { phone, resetPhone } from '@/platform/testing/phone';
import { FormImageInput } from './form-image-input';
import { FormTextInput } from './form-text-input';
import { registerImagePicker } from './image-picker-registry';

const photo: PickedImage = { uri: 'file:///leaf.jpg', width: 10, height: 10, fileSize: 1000 };

describe('the photo row', () => {
  const reports: (string | null | boolean)[] = [];
  /** Ends the uploads under way, oldest first. */
  let finishUpload: (() => void)[] = [];
  let failing = false;

  beforeEach(() => {
    resetPhone();
    auth.currentUser = { uid: 'me', email: null, displayName: null, isAnonymous: true, providerData: [] };
    reports.length = 0;
    finishUpload = [];
    failing = false;
    const { putFile } = fileStore;
    jest.spyOn(fileStore, 'putFile').mockImplementation(async (path, address) => {
      await new Promise<void>((resolve) => finishUpload.push(resolve));
      if (failing) throw new Error('No luck');
      return putFile(path, address);
    });
    registerImagePicker({ pick: async () => photo });
    const report = (value: string | null | boolean) => reports.push(value);
    render(<FormImageInput label="Photo" chatId="42" onImageSelect={report} onImageUploading={report} />);
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
    registerToast(null);
  });

  const add = () =>
    act(async () => {
      fireEvent.press(screen.getByLabelText('Photos'));
    });
  const remove = () => fireEvent.press(screen.getByLabelText('Delete'));
  const finish = (upload: number) => act(async () => finishUpload[upload]?.());
  const storedPhoto = expect.stringMatching(/^verdlet\/chat-images\/me\/42\/\w+\.jpg$/);

  it('reports where the photo lies, and its removal', async () => {
    await add();
    await finish(0);
    remove();
    expect(reports).toEqual([true, storedPhoto, false, null]);
  });

  it('says nothing of a photo that was removed on its way, not even while the next one is uploaded', async () => {
    await add();
    remove();
    await add();
    await finish(0);
    expect(reports).toEqual([true, null, false, true]);
    await finish(1);
    expect(reports.slice(4)).toEqual([storedPhoto, false]);
  });

  it.each([
    ['nothing was chosen', async () => null, [false], 0],
    ['the photo is too large', async () => ({ ...photo, fileSize: 11 * 1024 * 1024 }), [true, false], 1],
  ])('is empty again when %s', async (_, pick, expected, alerts) => {
    registerImagePicker({ pick });
    await add();
    expect(reports).toEqual(expected);
    expect(phone.alerts).toHaveLength(alerts);
    expect(screen.getByLabelText('Photos')).toBeOnTheScreen();
  });

  it.each([
    { trouble: 'fails', happens: () => finish(0) },
    { trouble: 'takes too long', happens: () => act(async () => jest.advanceTimersByTime(90_000)) },
  ])('is empty again and says so when the upload $trouble', async ({ happens }) => {
    jest.useFakeTimers();
    jest.spyOn(console, 'error').mockImplementation();
    const show = jest.fn();
    registerToast({ show, hide: jest.fn() });
    failing = true;
    await add();
    expect(show).not.toHaveBeenCalled();
    await happens();
    expect(reports).toEqual([true, false]);
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ variant: 'error' }));
    expect(screen.getByLabelText('Photos')).toBeOnTheScreen();
  });
});

it.each([
  { error: 'Please enter a valid email', isWrong: true },
  { error: null, isWrong: false },
])('a text row with the error $error', ({ error, isWrong }) => {
  render(<FormTextInput label="E-mail" value="you@" error={error} />);
  const wrong = { color: colorTokens.warning.default };
  const label = expect(screen.getByText('E-mail'));
  const field = expect(screen.getByDisplayValue('you@'));
  if (isWrong) {
    label.toHaveStyle(wrong);
    field.toHaveStyle(wrong);
    expect(screen.getByText('Please enter a valid email')).toBeOnTheScreen();
  } else {
    label.not.toHaveStyle(wrong);
    field.not.toHaveStyle(wrong);
    expect(screen.queryByText('Please enter a valid email')).toBeNull();
  }
});
