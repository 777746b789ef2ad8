/*
 * Draws mushrooms as SVG markup and pairs each with a garden scene and a close-up. Outlines share
 * one set of coordinates: the ground is at y 0 and height is negative, so caps, stems and gills
 * fit together by their numbers alone. The mushroom drawings are built once, when the module
 * loads, and kept in a table. The exported record wraps each table entry in a function, so the
 * scenes around them are put together on demand. The order of the table feeds the seeds of those
 * scenes.
 */
import { type Drawing, gradient, leaf, lifted, place, random, stamp } from './draw';
import type { PlantPictures } from './plants';
import { closeUp, garden } from './scenes';

interface Fungus {
  cap: string;
  capColours: string[];
  stem: string;
  stemColours: string[];
  /** Drawn on the cap and cut off at its edge. */
  marks?: Drawing;
  /** Gills, pores or a ring, between stem and cap. */
  under?: Drawing;
}

/**
 * Paints from back to front: stem, then the parts under the cap, then the cap with its marks. The
 * cap has to come last because it hides the top of the stem and the upper half of the gills.
 */
function fungus({ cap, capColours, stem, stemColours, marks = '', under = '' }: Fungus): Drawing {
  const [top, foot] = [gradient(capColours), gradient(stemColours, { across: true })];
  // The clip id joins the length of the cap path to its first colour without the "#". Two
  // different outlines must not agree in both if they can share a page, since the id would then
  // point to either. Copies of one mushroom repeat the id harmlessly, as they carry the same
  // outline.
  const clip = `cap${cap.length}${capColours[0]!.slice(1)}`;
  return `${top.defs}${foot.defs}<defs><clipPath id="${clip}"><path d="${cap}"/></clipPath></defs>
    ${lifted(`<path d="${stem}" fill="${foot.fill}"/>`)}${under}
    ${lifted(`<path d="${cap}" fill="${top.fill}"/><g clip-path="url(#${clip})">${marks}</g>`)}`;
}

/**
 * Reaches from y -470 down to -222 and 190 to each side. Anything meant to show beneath it must
 * extend below -222 in the middle.
 */
const DOME =
  'M-190 -262C-190 -420 -90 -470 0 -470S190 -420 190 -262C190 -232 90 -222 0 -222S-190 -232 -190 -262Z';
/**
 * A lower cap, from y -420 to -268, so gills drawn for it sit near -280 rather than -234.
 */
const FLAT =
  'M-200 -300C-190 -380 -90 -420 0 -420S190 -380 200 -300C200 -276 90 -268 0 -268S-200 -276 -200 -300Z';
/**
 * The top edge at y -290 lies well inside both shared caps, which keeps the join out of sight.
 */
const STOUT = 'M-62 -290C-66 -180 -104 -110 -96 -40Q-90 6 0 8T96 -40C104 -110 66 -180 62 -290Z';
/**
 * Callers widen the neck by replacing the text "30", which occurs just in the two top corners.
 * Replacing it with "40" makes the neck 80 wide instead of 60 and leaves the foot alone. Another
 * number containing "30" in this path would be changed as well.
 */
const SLIM = 'M-30 -290C-32 -160 -46 -70 -50 -20Q-50 8 0 8T50 -20C46 -70 32 -160 30 -290Z';
const SHINE =
  '<path d="M-130 -330Q-110 -420 -20 -440" stroke="#fff" stroke-width="20" stroke-linecap="round" fill="none" opacity=".32"/>';

/**
 * The 27 lines fan out from one point at the top of the ellipse. Index 13 is the upright one, and
 * indexes 0 and 26 end at minus and plus the reach, so a reach of 165 gives steps of about 12.7.
 */
const gills = (y: number, reach: number, colour: string) =>
  `<ellipse cy="${y}" rx="${reach}" ry="26" fill="${colour}"/>${Array.from({ length: 27 }, (_, index) => `<path d="M0 ${y - 26}L${(index - 13) * (reach / 13)} ${y + 22}" stroke="#000" stroke-width="2" opacity=".12"/>`).join('')}`;
const ring = (y: number, colour = '#fffdf4') =>
  `<path d="M-44 ${y}Q0 ${y - 16} 44 ${y}Q66 ${y + 40} 50 ${y + 46}Q0 ${y + 26} -50 ${y + 46}Q-66 ${y + 40} -44 ${y}Z" fill="${colour}"/><path d="M-50 ${y + 46}Q0 ${y + 26} 50 ${y + 46}" stroke="#b9a98a" stroke-width="3" fill="none" opacity=".6"/>`;

/**
 * The count is also what random is started with, so asking for one more flake can move the others
 * too. Each flake draws twice, first for its height and then for its width, and swapping those
 * draws changes the picture.
 */
function flakes(count: number, colour: string, size: number): Drawing {
  const next = random(count);
  return Array.from({ length: count }, (_, index) => {
    // Stepping by 97 and wrapping at 340 scatters x without a random draw: the first five flakes
    // land at -170, -73, 24, 121 and -122.
    const [x, y] = [-170 + ((index * 97) % 340), -440 + next() * 190];
    return `<ellipse cx="${x}" cy="${y}" rx="${size * (0.7 + next() * 0.6)}" ry="${size * 0.62}" fill="${colour}"/>`;
  }).join('');
}

/**
 * Builds one shell, stamps it, and places it five times on a log. The log and its bark come first,
 * and the largest shell is last in the list so that it overlaps the others.
 */
function oyster(): Drawing {
  const shell = fungus({
    cap: 'M-170 -20C-190 -120 -90 -180 10 -176S190 -110 176 -20C150 20 70 6 10 14S-150 20 -170 -20Z',
    capColours: ['#b8c6d2', '#7f90a2', '#dfe4e6'],
    stem: 'M-30 0Q-40 60 -70 90H60Q30 60 30 0Z',
    stemColours: ['#f8f3e8', '#d8cdb8'],
    marks:
      '<path d="M-110 -110Q-40 -160 60 -150" stroke="#fff" stroke-width="16" stroke-linecap="round" fill="none" opacity=".4"/>',
  });
  const piece = stamp(shell);
  const log = gradient(['#a5805c', '#6e4f37']);
  const bark = Array.from(
    { length: 9 },
    (_, index) =>
      `<path d="M${-330 + index * 76} -${30 + (index % 3) * 26}h46" stroke="#4d3524" stroke-width="6" stroke-linecap="round" opacity=".45"/>`,
  );
  return `${piece.defs}${log.defs}<rect x="-370" y="-130" width="740" height="140" rx="66" fill="${log.fill}"/><ellipse cx="330" cy="-60" rx="42" ry="68" fill="#dcb98c"/><ellipse cx="330" cy="-60" rx="24" ry="40" fill="none" stroke="#a57c50" stroke-width="5"/>${bark.join('')}${(
    [
      [-150, -170, 0.8],
      [130, -180, 0.75],
      [-10, -300, 0.72],
      [-230, -290, 0.5],
      [20, -170, 0.95],
    ] as const
  )
    .map(([x, y, size]) => place(piece.use, [x, y], { size }))
    .join('')}`;
}

function morel(): Drawing {
  // Six rows of six pits, with odd rows moved by 25, half the spacing. Index 7 is column 1 of row
  // 1 and lands at -50, -450. Pits that stick out past the cap are cut off because they are passed
  // as marks.
  const pits = Array.from({ length: 36 }, (_, index) => {
    const [column, row] = [index % 6, Math.floor(index / 6)];
    return `<ellipse cx="${-125 + column * 50 + (row % 2) * 25}" cy="${-500 + row * 50}" rx="17" ry="22" fill="#5c3c1e"/><ellipse cx="${-122 + column * 50 + (row % 2) * 25}" cy="${-494 + row * 50}" rx="12" ry="15" fill="#7d5630"/>`;
  });
  return fungus({
    cap: 'M-120 -250C-150 -380 -70 -540 0 -545S150 -380 120 -250C90 -216 -90 -216 -120 -250Z',
    capColours: ['#e2bb7c', '#b58547'],
    stem: 'M-64 -260C-56 -140 -80 -70 -74 -20Q-60 8 0 8T74 -20C80 -70 56 -140 64 -260Z',
    stemColours: ['#fff8e6', '#e5d3b0'],
    marks: pits.join(''),
  });
}

function chanterelle(): Drawing {
  // The ridges spread from 54 at the foot to 174 at the top, following the funnel of the stem.
  // They go in as the under part, so they lie on the stem and the cap covers their upper ends.
  const ridges = Array.from(
    { length: 13 },
    (_, index) =>
      `<path d="M${(index - 6) * 9} -30Q${(index - 6) * 12} -180 ${(index - 6) * 29} -330" stroke="#c9790f" stroke-width="5" fill="none" opacity=".65"/>`,
  );
  return fungus({
    cap: 'M-190 -330Q-150 -372 -100 -346T0 -356T110 -350T192 -330Q190 -292 100 -300T-60 -290T-190 -330Z',
    capColours: ['#ffd45e', '#f0a01e'],
    stem: 'M-178 -326C-90 -250 -50 -140 -44 -20Q-40 8 0 8T44 -20C50 -140 90 -250 178 -326Z',
    stemColours: ['#ffd163', '#e8951b'],
    under: ridges.join(''),
  });
}

/**
 * The focus is the height the close-up centres on, -300 when absent. Adding an entry anywhere but
 * at the end shifts the index of those after it, and with it the seeds of their scenes.
 */
const drawings: Record<string, { fungus: Drawing; sky: string[]; moss?: string[]; focus?: number }> = {
  'fly-agaric': {
    fungus: fungus({
      cap: DOME,
      capColours: ['#ff6a4d', '#c4201f'],
      stem: SLIM.replaceAll('30', '40'),
      stemColours: ['#ffffff', '#e0d8c8'],
      marks: flakes(22, '#fff6e6', 18) + SHINE,
      under: gills(-234, 165, '#fbf3e2') + ring(-200),
    }),
    sky: ['#f5dcb6', '#f9efd9'],
  },
  porcini: {
    fungus: fungus({
      cap: DOME,
      capColours: ['#b9773f', '#7a431f'],
      stem: STOUT,
      stemColours: ['#fff3dc', '#d8bd92'],
      marks: SHINE,
      under: '<ellipse cy="-234" rx="165" ry="24" fill="#e9dfa8"/>',
    }),
    sky: ['#d5e3c4', '#eff3e0'],
  },
  chanterelle: { fungus: chanterelle(), sky: ['#bcd6c4', '#e6f0e2'], focus: -230 },
  'death-cap': {
    fungus: fungus({
      cap: DOME,
      capColours: ['#c3cf86', '#7d8f48'],
      stem: SLIM.replaceAll('30', '40'),
      stemColours: ['#fbfaea', '#d9d9b8'],
      marks: SHINE,
      under: `${gills(-234, 165, '#fdfcf2')}${ring(-200, '#f5f5dd')}<path d="M-86 10Q-100 -70 -70 -80L-52 -62L-30 -84L0 -64L30 -84L54 -62L72 -80Q100 -70 86 10Z" fill="#f3f1df"/>`,
    }),
    sky: ['#c3c9d9', '#e8e9ef'],
  },
  'field-mushroom': {
    fungus: fungus({
      cap: FLAT,
      capColours: ['#ffffff', '#ddd5c8'],
      stem: SLIM.replaceAll('30', '44'),
      stemColours: ['#ffffff', '#e2dacd'],
      marks: '',
      under: gills(-280, 176, '#e3a3a0') + ring(-220),
    }),
    sky: ['#a9d8f2', '#eef8f4'],
  },
  'oyster-mushroom': { fungus: oyster(), sky: ['#cfd8e6', '#eef1f5'], focus: -210 },
  morel: { fungus: morel(), sky: ['#e6ebb8', '#f7f8e2'], focus: -340 },
  'ink-cap': {
    fungus: fungus({
      cap: 'M-98 -170C-120 -330 -80 -560 0 -562S120 -330 98 -170Q0 -140 -98 -170Z',
      capColours: ['#fffdf7', '#e9dfcd', '#6b625c'],
      stem: SLIM.replaceAll('30', '24'),
      stemColours: ['#ffffff', '#ddd6c9'],
      marks: Array.from(
        { length: 26 },
        (_, index) =>
          `<path d="M${-90 + ((index * 53) % 180)} ${-520 + index * 13}q10 26 26 8" stroke="#b48b5a" stroke-width="6" fill="none" stroke-linecap="round" opacity=".75"/>`,
      ).join(''),
    }),
    sky: ['#d9cfe4', '#f2eef6'],
    focus: -380,
  },
};

export const fungusPictures: Record<string, () => PlantPictures> = Object.fromEntries(
  Object.entries(drawings).map(([name, { fungus: drawing, sky, focus = -300 }], index) => [
    name,
    () => {
      const needle = stamp(
        leaf({ outline: 'oval', length: 90, width: 46, colours: ['#e2a65a', '#a8612c', '#f5d7a5'] }),
      );
      // The four leaves turn by -120, -53, 14 and 81 degrees, so no two lie alike.
      const litter = [-280, -190, 210, 300].map((x, at) =>
        lifted(place(needle.use, [x, 20], { turn: at * 67 - 120 }), 5),
      );
      // The oyster drawing already holds a cluster and a log 740 wide, so it gets no small
      // neighbours and is scaled down a little. The test relies on the exact key in the table.
      const wide = name === 'oyster-mushroom';
      const young = wide
        ? ''
        : place(drawing, [-215, 14], { size: 0.42 }) + place(drawing, [225, 20], { size: 0.52 });
      // The close-up moves the drawing by the opposite of its focus, so a focus of -230 shifts it
      // down by 230 and brings that height to the origin. It leaves out the litter and the young
      // mushrooms.
      return {
        whole: garden(
          needle.defs + young + place(drawing, [0, 0], { size: wide ? 0.95 : 1.08 }) + litter.join(''),
          {
            sky,
            hills: ['#8fa06a', '#5c7147'],
            grass: ['#7f9a4b', '#465f2e'],
            seed: 30 + index,
            size: 1.02,
          },
        ),
        detail: closeUp(place(drawing, [0, -focus]), [sky[0]!, '#5c7147'], { size: 1.75, seed: 40 + index }),
      };
    },
  ]),
);
