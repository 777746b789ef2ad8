import { arcPath, layOutArcs } from './ring-geometry';

const arcsOf = (values: (number | undefined)[], gap = 8) =>
  layOutArcs(
    values.map((value) => ({ value, color: 'green' })),
    gap,
    -90,
  ).map(({ id, start, sweep }) => [id, start, start + sweep]);

test.each([
  {
    title: 'shares with a gap after each',
    values: [3, 1],
    arcs: [
      ['segment-0', -90, 168],
      ['segment-1', 176, 262],
    ],
  },
  { title: 'one share, all but closed', values: [0, -5, undefined, 2], arcs: [['segment-3', -90, 269.9999]] },
  { title: 'odd numbers', values: [Number.NaN, Number.POSITIVE_INFINITY], arcs: [] },
  { title: 'gaps that leave no room', values: Array(9).fill(1), gap: 40, arcs: [] },
])('$title', ({ values, gap, arcs }) => {
  expect(arcsOf(values, gap)).toEqual(arcs);
});

test.each([
  { sweep: 90, path: 'M 100 50 A 50 50 0 0 1 50 100' },
  { sweep: 270, path: 'M 100 50 A 50 50 0 1 1 50 0' },
])('an arc of $sweep degrees runs clockwise', ({ sweep, path }) => {
  const drawn = arcPath({ id: '', color: '', start: 0, sweep }, 50, 50);
  expect(drawn.replace(/\d+\.\d+(e-\d+)?/g, (number) => String(Math.round(Number(number))))).toBe(path);
});
