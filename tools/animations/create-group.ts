/*
 * Builds a scene from embedded pictures, which the layers find by their ids. The plants hang on a
 * hidden copy of the backdrop that turns and shrinks; each turns back at the same pace and so
 * stays upright. The strip hangs on the group and grows with it. At both ends only the visible
 * backdrop shows.
 */
import { animation, embedded, imageLayer, moving, type Point, SETTLE, still } from './lottie';
import type { Artist } from './pictures';

const LATER = { from: 162, to: 1200 };
/**
 * Pixels of the backdrop's picture, not of the canvas. The first lies 14 right of and 200 above
 * its centre at 468.5, so it starts at [514, 300] on the canvas.
 */
const ITEMS: Point[] = [
  [482.5, 268.5],
  [302.5, 614.5],
  [654.5, 622.5],
];
/**
 * Shared, so that plants, strip and group begin to fade in the same frame.
 */
const leave = [383, 100] as const;

/** Three plants circle, draw together and become one group. */
export const createGroup = async (artist: Artist) => {
  const items = await artist.items();
  const assets = [
    ...items.map((png, index) => embedded(`item-${index + 1}`, png, [350, 350])),
    embedded('strip', await artist.strip(), [408, 100]),
    embedded('group', await artist.group(), [553, 555]),
    embedded('backdrop', await artist.disc(937), [937, 937]),
  ];
  const backdrop = { anchor: still([468.5, 468.5, 0]), position: still([500, 500, 0]) };
  // `parent` counts this list from 1: the plants are 1 to 3, the strip 4, the group 5, the hidden
  // backdrop 6. A layer put in between shifts these numbers.
  return animation({ size: [1000, 1000], from: 0, to: 422, assets }, [
    ...ITEMS.map((place, index) =>
      imageLayer(`item-${index + 1}`, {
        from: 0,
        to: 422,
        parent: 6,
        anchor: still([175, 175, 0]),
        position: still([...place, 0]),
        rotation: moving([
          [0, 0],
          [421, -240],
        ]),
        opacity: moving([[0, 1], [16, 100], [...leave], [411, 0]]),
      }),
    ),
    imageLayer('strip', {
      ...LATER,
      parent: 5,
      anchor: still([204, 50, 0]),
      position: still([276.5, -18.5, 0]),
      opacity: moving([[181, 0, SETTLE], [208, 100], [...leave], [411, 0]]),
    }),
    imageLayer('group', {
      ...LATER,
      anchor: still([276.5, 277.5, 0]),
      position: still([500, 500, 0]),
      scale: moving([
        [162, [85, 85, 100], SETTLE],
        [189, [100, 100, 100]],
      ]),
      opacity: moving([[162, 0, SETTLE], [189, 100], [...leave], [411, 0]]),
    }),
    // Never seen: the plants ride on its turning and shrinking.
    imageLayer('backdrop', {
      ...backdrop,
      from: 0,
      to: 198,
      opacity: still(0),
      rotation: moving([
        [0, 0],
        [421, 240],
      ]),
      scale: moving([
        [162, [100, 100, 100], SETTLE],
        [198, [57, 57, 100]],
      ]),
    }),
    imageLayer('backdrop', { ...backdrop, from: 0, to: 1200 }),
  ]);
};
