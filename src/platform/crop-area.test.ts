/*
 * Checks `clampCrop` by cases, each with the area asked for and the one expected, as x, y, width
 * and height.
 */
import { clampCrop } from './crop-area';

const picture = { width: 1500, height: 2000 };

// In the second case 900 + 1200 passes 2000, so the top moves up to 800.
it.each([
  ['inside', [101.2, 440, 1298, 1298], [101, 440, 1298, 1298]],
  ['reaching below: moved up, still square', [0, 900, 1200, 1200], [0, 800, 1200, 1200]],
  ['before the edge', [-20, -1, 100, 100], [0, 0, 100, 100]],
  ['larger than the picture: cut', [100, 0, 4000, 100], [0, 0, 1500, 100]],
  ['nothing at all: one pixel', [1500, 2000, 0, 0], [1499, 1999, 1, 1]],
])('a crop area %s', (_case, [originX, originY, width, height], [x, y, w, h]) => {
  const area = { originX: originX!, originY: originY!, width: width!, height: height! };
  expect(clampCrop(area, picture)).toEqual({ originX: x, originY: y, width: w, height: h });
});
