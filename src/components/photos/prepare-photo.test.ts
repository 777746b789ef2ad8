import * as imageWork from '@/platform/image-work';
import { rescaleImageForUpload } from './prepare-photo';

it.each([
  [3000, 4000],
  [4000, 3000],
  [600, 800],
])('a photo of %i × %i goes out as 1500 × 2000', async (width, height) => {
  const resize = jest.spyOn(imageWork, 'resizeImage');
  await rescaleImageForUpload('photo', width, height);
  expect(resize).toHaveBeenLastCalledWith('photo', { width: 1500, height: 2000 });
});
