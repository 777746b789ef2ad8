/*
 * Builds two photo guides of 240 frames on a 2000 by 2000 canvas. Pictures come from the artist
 * and are embedded under an id, which the image layers then name to show them. In both guides the
 * viewfinder sweeps until frame 130, pulses until 195 and blinks from 200 to 216, so a change to
 * one of these helpers alters both. Layers are listed top first, hence the backdrop at the end.
 */
import {
  animation,
  type Ease,
  embedded,
  imageLayer,
  type Key,
  LINEAR,
  moving,
  nestedLayer,
  type Point,
  SETTLE,
  SMOOTH,
  still,
} from './lottie';
import type { Artist } from './pictures';

const SPAN = { from: 0, to: 240 };
const SIZE: Point = [2000, 2000];
const AWAY: Ease = [0.333, 0, 1, 1];

const blink = () =>
  moving([
    [200, 100],
    [204, 0],
    [208, 100],
    [212, 0],
    [216, 100],
  ]);
/**
 * Begins and ends at the centre, going about 222 to the left and 274 to the right in between.
 */
const sweep = (first: Ease) =>
  moving([
    [0, [1000, 1000, 0], first],
    [30, [778.261, 1000, 0], SMOOTH],
    [90, [1273.913, 1000, 0], SMOOTH],
    [130, [1000, 1000, 0]],
  ]);
/**
 * Starts at frame 130, just as the sweep comes to rest.
 */
const pulse = (from: number, to: number, first: Ease) =>
  moving([
    [130, [from, from, 100], first],
    [172, [to, to, 100], AWAY],
    [195, [from, from, 100]],
  ]);

const backdrop = () =>
  imageLayer('backdrop', { ...SPAN, anchor: still([937, 937, 0]), position: still([1000, 1000, 0]) });
const shared = async (artist: Artist) => ({
  frame: embedded('frame', await artist.viewfinder(), [852, 854]),
  backdrop: embedded('backdrop', await artist.disc(1874), [1874, 1874]),
});

/** The viewfinder searches, finds the plant and takes its photo. */
export const single = async (artist: Artist) => {
  const { frame, backdrop: ground } = await shared(artist);
  return animation(
    { size: SIZE, ...SPAN, assets: [frame, embedded('plant', await artist.subject(), [764, 764]), ground] },
    [
      imageLayer('frame', {
        ...SPAN,
        anchor: still([426, 427, 0]),
        position: sweep([0.167, 0, 0.667, 1]),
        scale: pulse(117, 98, SETTLE),
        opacity: blink(),
      }),
      imageLayer('plant', {
        ...SPAN,
        anchor: still([382, 382, 0]),
        position: still([1000, 1047.826, 0]),
        scale: pulse(100, 110, SETTLE),
        opacity: blink(),
      }),
      backdrop(),
    ],
  );
};

/** The viewfinder looks at the plant from one side, from the other and from the front. */
export const multiple = async (artist: Artist) => {
  const { frame, backdrop: ground } = await shared(artist);
  const bars = await artist.bars();
  // Needs five places, one for each time. The fifth key falls back to LINEAR, which has no effect
  // as no key follows it. The bars move in opposite directions, 1172 to 1122 and 840 to 902 by
  // frame 30, so both draw in towards the trunk.
  const across = (places: number[], y: number) => {
    const eases: Ease[] = [SETTLE, AWAY, SETTLE, AWAY];
    return moving(
      [0, 30, 60, 90, 130].map(
        (time, index): Key<number[]> => [time, [places[index]!, y, 0], eases[index] ?? LINEAR],
      ),
    );
  };
  // The nested layer below finds this composition by its id, so the two must change together.
  const subject = {
    id: '2',
    layers: [
      {
        ind: 1,
        ...imageLayer('right-bar', {
          ...SPAN,
          anchor: still([63.5, 146, 0]),
          position: across([1172, 1122, 1172, 1108, 1172], 1040),
        }),
      },
      {
        ind: 2,
        ...imageLayer('left-bar', {
          ...SPAN,
          anchor: still([55.5, 87.5, 0]),
          position: across([840, 902, 840, 884, 840], 976),
        }),
      },
      {
        ind: 3,
        ...imageLayer('middle', { ...SPAN, anchor: still([350, 350, 0]), position: still([1000, 1000, 0]) }),
      },
    ],
  };
  const flat = imageLayer('frame', {
    ...SPAN,
    anchor: still([426, 427, 0]),
    position: sweep([0.167, 0.167, 0.667, 1]),
    scale: pulse(117, 98, SMOOTH),
    opacity: blink(),
  });
  // A layer in three dimensions turns by rx, ry and rz instead of r. The ry keys share the sweep's
  // frames, so the frame is tilted most at either side and flat again before the pulse.
  const { r: _, ...transform } = flat.ks;
  const turning = {
    ...flat,
    ddd: 1,
    ks: {
      ...transform,
      rx: still(0),
      ry: moving([
        [0, 0, SETTLE],
        [30, 35, SMOOTH],
        [90, -35, AWAY],
        [130, 0],
      ]),
      rz: still(0),
      or: still([0, 0, 0]),
    },
  };
  return animation(
    {
      size: SIZE,
      ...SPAN,
      assets: [
        frame,
        embedded('right-bar', bars.right, [127, 292]),
        embedded('left-bar', bars.left, [111, 175]),
        embedded('middle', await artist.middle(), [700, 700]),
        ground,
        subject,
      ],
    },
    [
      turning,
      nestedLayer('2', SIZE, {
        ...SPAN,
        name: '2',
        anchor: still([1000, 1000, 0]),
        position: still([1000, 1000, 0]),
      }),
      backdrop(),
    ],
  );
};
