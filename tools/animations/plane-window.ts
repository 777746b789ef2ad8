/*
 * Builds the window scene from the five pictures that one call to the artist returns. From the top
 * lie frame, shade, pane, plant and view. The plant's layer ends at frame 420 and the view's
 * begins there, while the shade is still down, so the exchange happens out of sight. Everything
 * has faded out by frame 881, and nothing shows before 137, so the scene starts and ends empty.
 */
import {
  animation,
  embedded,
  imageLayer,
  type Key,
  masked,
  moving,
  type Path,
  rectangle,
  SETTLE,
  SMOOTH,
  still,
} from './lottie';
import type { Artist } from './pictures';

/**
 * Reaches past the last frame shown, 909, so no layer using it is cut off before its fade ends.
 */
const ALWAYS = { from: 0, to: 1800 };
const fade = (...keys: Key<number>[]) => moving(keys);

/** A plant settles in an aeroplane's window; the shade falls and rises on the clouds. */
export const planeWindow = async (artist: Artist) => {
  const images = await artist.plane();
  // Masks in the shade's own coordinates, which travel with it. The shade drops by 390 while its
  // mask moves up by about 393 within it, so on the canvas the mask stays near the window: its top
  // is at 10 - 244 + 383.568 = 149.6 when up and 146.7 when down.
  const opening = {
    up: rectangle(-6.012, 383.568, 340.68, 885.232),
    down: rectangle(-6.012, -9.272, 340.68, 491.904),
  };
  // Position and mask both take their keys from here, because they cancel out only while they
  // share times and eases. The repeated down value holds the shade shut from 359 to 420.
  const roll = <T>(up: T, down: T): Key<T>[] => [
    [240.998, up, SMOOTH],
    [358.997, down],
    [419.997, down, SMOOTH],
    [537.996, up],
  ];

  return animation(
    {
      name: 'Vacation (Plane Window)',
      size: [600, 800],
      from: 59,
      to: 909,
      assets: [
        embedded('frame', images.frame, [486, 652]),
        embedded('shade', images.shade, [334, 488]),
        embedded('pane', images.pane, [334, 488]),
        embedded('plant', images.plant, [572, 862]),
        embedded('view', images.view, [2751, 681]),
      ],
    },
    [
      imageLayer('frame', {
        name: 'Group 2085660298.png',
        ...ALWAYS,
        anchor: still([243, 326, 0]),
        position: still([300, 400, 0]),
        opacity: fade([193.998, 0], [240.998, 100], [826.993, 100], [880.993, 0]),
      }),
      masked(
        imageLayer('shade', {
          name: 'Group 2085660300.png',
          ...ALWAYS,
          anchor: still([167, 244, 0]),
          position: moving(roll([300, 10, 0], [300, 400, 0])),
          opacity: fade([236.998, 0], [273.998, 100], [821.993, 100], [848.993, 0]),
        }),
        moving<Path>(roll(opening.up, opening.down)),
      ),
      imageLayer('pane', {
        name: 'Group 2085660299.png',
        ...ALWAYS,
        anchor: still([167, 244, 0]),
        position: still([300, 400, 0]),
        scale: still([102.158, 102.158, 100]),
        opacity: fade([193.998, 0], [240.998, 100], [826.993, 100], [880.993, 0]),
      }),
      imageLayer('plant', {
        name: 'plant.png',
        from: 0,
        to: 420,
        anchor: still([286, 431, 0]),
        position: moving([
          [136.999, [289, 410, 0], SETTLE],
          [240.998, [295, 410, 0]],
        ]),
        scale: moving([
          [136.999, [67.265, 67.265, 100], SETTLE],
          [240.998, [27.358, 27.358, 100]],
        ]),
        opacity: fade([136.999, 0, SETTLE], [240.998, 100]),
      }),
      masked(
        imageLayer('view', {
          name: 'image.png',
          from: 420,
          to: 1800,
          anchor: still([1375.5, 340.5, 0]),
          scale: still([69.75, 69.75, 100]),
          position: moving([
            [419.997, [1083.139, 410, 0]],
            [908.993, [508, 410, 0]],
          ]),
          opacity: fade([731.994, 100], [785.994, 0]),
        }),
        moving<Path>([
          [418.997, rectangle(2.751, -30.645, 500.682, 681.681)],
          [826.993, rectangle(687.75, -30.645, 1185.681, 681.681)],
        ]),
      ),
    ],
  );
};
