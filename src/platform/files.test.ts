import { appendFile } from './files';

// What a phone sends with, whatever Jest runs on.
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const PhoneFormData = installFormDataPatch(
  jest.requireActual('react-native/Libraries/Network/FormData').default,
);

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ bytes: async () => Buffer.from(`content of ${uri}`) })),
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
