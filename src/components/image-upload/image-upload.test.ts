import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { delay } from '@/core/delay';
import * as files from '@/platform/files';
import * as imageWork from '@/platform/image-work';
import { storedFiles } from '@/platform/testing/file-store';
import { auth } from '@/platform/testing/identity';
import { phone, resetPhone } from '@/platform/testing/phone';
import { generateImageFileName } from './image-path';
import { putPhoto } from './put-photo';
import { tellOfFailedUpload } from './tell-of-failed-upload';
import { useUploadImageAttachment } from './use-upload-image-attachment';

/**
 * Ten times 1024 times 1024 bytes, written out so that the test does not take the limit from the
 * code it checks.
 */
const LIMIT = 10485760;

beforeEach(() => {
  resetPhone();
  auth.currentUser = { uid: 'me', email: null, displayName: null, isAnonymous: true, providerData: [] };
});

// The type decides before the address does, and only png and webp are kept. A dot in a folder name
// does not count, and an address that tells nothing gives jpg.
test.each([
  { uri: 'file:///photos/IMG_0001.HEIC', extension: 'jpg' },
  { uri: 'file:///my.photos/0001', mimeType: 'image/png', extension: 'png' },
  { uri: 'file:///photos/leaf.WEBP', extension: 'webp' },
  { uri: 'blob:http://localhost:8080/5f3c-11', mimeType: 'image/jpeg', extension: 'jpg' },
  { uri: 'blob:http://localhost:8080/5f3c-11', extension: 'jpg' },
])('$uri ($mimeType) is stored as .$extension', ({ uri, mimeType, extension }) => {
  expect(generateImageFileName(uri, mimeType)).toMatch(new RegExp(`^\\d{8}T\\d{9}Z\\.${extension}$`));
});

test('a photo of up to 10 MB is stored and can be taken back; a larger one changes nothing', async () => {
  const { result } = renderHook(useUploadImageAttachment);
  const upload = (fileSize?: number) =>
    act(() => result.current.uploadImageAttachment({ uri: 'file:///leaf.jpg', fileSize }, 'notes/me'));

  const stored = await upload(LIMIT);
  expect(stored?.bucketPath).toMatch(/^verdlet\/notes\/me\/\w+\.jpg$/);
  // The returned path begins with the bucket, while the store's keys are paths inside it.
  expect(`verdlet/${[...storedFiles.keys()]}`).toBe(stored?.bucketPath);

  // One byte over the limit gives null and an alert, and the earlier photo stays attached.
  expect(await upload(LIMIT + 1)).toBeNull();
  expect(phone.alerts).toHaveLength(1);
  expect(result.current.attachmentRefPath).toBe(stored?.bucketPath);

  await act(async () => result.current.removeImageAttachment());
  expect(storedFiles.size).toBe(0);
});

test('a photo that outgrows the limit by being saved anew is stored with fewer pixels, in its format', async () => {
  const copyImage = jest.spyOn(imageWork, 'copyImage');
  // The first copy measures one byte too many and the next one fits, so the loop runs once.
  jest
    .spyOn(files, 'getFileSize')
    .mockResolvedValueOnce(LIMIT + 1)
    .mockResolvedValue(LIMIT);
  await putPhoto('notes/leaf.png', 'file:///leaf.png');
  // The second width is 2000 * 0.8 = 1600. Both copies are made from the first address, so the
  // photo is not compressed twice.
  expect(copyImage.mock.calls).toEqual([
    ['file:///leaf.png', 'png', 2000],
    ['file:///leaf.png', 'png', 1600],
  ]);
  expect([...storedFiles.keys()]).toEqual(['notes/leaf.png']);
});

test('nobody signed in: the upload fails and is over', async () => {
  auth.currentUser = null;
  const { result } = renderHook(useUploadImageAttachment);
  await act(async () => {
    await expect(result.current.uploadImageAttachment({ uri: 'file:///leaf.jpg' }, 'notes')).rejects.toThrow(
      'User not found',
    );
  });
  // The flag is cleared although the upload threw, so the screen does not go on waiting.
  expect(result.current.isUploading).toBe(false);
  expect(storedFiles.size).toBe(0);
});

test.each([
  { arrivesAfter: 30, given: 'photo' },
  { arrivesAfter: 100, given: undefined },
])('a photo that arrives $arrivesAfter s after a call is $given', async ({ arrivesAfter, given }) => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  // The photo needs 170 or 240 seconds in all: 20 in use, 120 away, and the rest after the return.
  // The limit of 90 seconds starts anew on return, so 30 more are in time and 100 are not.
  const stored = tellOfFailedUpload(delay((140 + arrivesAfter) * 1000).then(() => 'photo'));
  // The listener that the call above has just registered; calling it plays the part of the phone
  // leaving and reopening the app.
  const turn = listen.mock.lastCall![1];
  await jest.advanceTimersByTimeAsync(20_000);
  turn('background');
  await jest.advanceTimersByTimeAsync(120_000);
  turn('active');
  await jest.advanceTimersByTimeAsync(arrivesAfter * 1000);
  expect(await stored).toBe(given);
  jest.useRealTimers();
});
