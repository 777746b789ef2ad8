/*
 * Draws a spinner from one ring used twice: a trimmed arc of 28% over a faint full track. The
 * arc's offset goes from 0 to 360 while the track's opacity returns to 15, so both end as they
 * began.
 */
import { animation, ellipse, group, moving, shapeLayer, still, stroke } from './lottie';

const ring = ellipse([404, 404]);
/**
 * The anchor equals the offset of the ring's group, so the two cancel out and the ring turns about
 * (300, 300).
 */
const CENTRE = { anchor: still([-26, -20, 0]), position: still([300, 300, 0]), from: 0, to: 1500, name: 's' };

/** An arc that turns over a track that breathes. */
export const loadingSpinner = () => ({
  ...animation({ name: 'a', version: '5.7.4', size: [600, 600], from: 613, to: 654 }, [
    shapeLayer(
      [
        group([ring, stroke('#ffffff', 49, 'round')], [-26, -20]),
        {
          ty: 'tm',
          s: still(0),
          e: still(28),
          o: moving([
            [613, 0],
            [653, 360],
          ]),
          m: 1,
        },
      ],
      CENTRE,
    ),
    shapeLayer([group([ring, stroke('#ffffff', 49)], [-26, -20])], {
      ...CENTRE,
      opacity: moving([
        [613, 15],
        [633, 25],
        [653, 15],
      ]),
    }),
  ]),
  markers: [],
});
