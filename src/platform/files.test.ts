import { appendFile, deleteOldPhotos } from './files';

// What a phone sends with, whatever Jest runs on.
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const PhoneFormData = installFormDataPatch(
  jest.requireActual('react-native/Libraries/Network/FormData').default,
);

const mockPhotos = new Set(['Camera/a.jpg', 'Camera/b.jpg', 'ImageManipulator/c.jpg']);

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ bytes: async () => Buffer.from(`content of ${uri}`) })),
  Directory: jest.fn((_parent: unknown, folder: string) => ({
    exists: folder !== 'ImagePicker',
    list: () =>
      [...mockPhotos]
        .filter((path) => path.startsWith(folder))
        .map((path) => ({ name: path.split('/')[1], delete: () => mockPhotos.delete(path) })),
  })),
  Paths: {},
}));

it('adds a file in the form that the request of a phone can send', async () => {
  const form = new PhoneFormData();
  await appendFile(form, 'images', { uri: 'file:///leaf.jpg', name: 'image0.jpg', type: 'image/jpeg' });
  const { body } = await convertFormDataAsync(form, 'boundary');
  expect(Buffer.from(body).toString().split('\r\n')).toEqual([
    '--boundary',
    'content-disposition: form-data; name="images"; filename="image0.jpg"',
    'content-type: image/jpeg',
    '',
    'content of file:///leaf.jpg',
    '--boundary--',
    '',
  ]);
});

it('deletes old photos, but for those that are still to be sent', () => {
  deleteOldPhotos(['file:///data/cache/Camera/b.jpg']);
  expect([...mockPhotos]).toEqual(['Camera/b.jpg']);
});
