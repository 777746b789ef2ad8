/** Values come from counts that may be missing or odd: whatever isn't a positive number draws nothing. */
export type RingSegment = { id?: string; value?: number; color: string };
export type Arc = { id: string; color: string; start: number; sweep: number };

// An arc that ended where it begins would draw nothing.
const FULL_CIRCLE = 359.9999;

export const finiteOr = (fallback: number, value?: number) =>
  typeof value === 'number' && Number.isFinite(value) ? Math.max(value, 0) : fallback;

/** Degrees, clockwise from three o'clock; the gap follows every arc, the last one too. */
export function layOutArcs(segments: RingSegment[], gapAngle: number, startAngle: number): Arc[] {
  const kept = segments
    .map(({ id, value, color }, index) => ({
      id: id ?? `segment-${index}`,
      value: finiteOr(0, value),
      color,
    }))
    .filter(({ value }) => value > 0);
  const total = kept.reduce((sum, { value }) => sum + value, 0);
  const gap = kept.length > 1 ? gapAngle : 0;
  const available = 360 - gap * kept.length;
  if (available <= 0) return [];

  let start = startAngle;
  return kept.map(({ id, value, color }) => {
    const arc = { id, color, start, sweep: Math.min((value / total) * available, FULL_CIRCLE) };
    start += arc.sweep + gap;
    return arc;
  });
}

export function arcPath({ start, sweep }: Arc, center: number, radius: number) {
  const point = (angle: number) => {
    const radians = (angle * Math.PI) / 180;
    return `${center + radius * Math.cos(radians)} ${center + radius * Math.sin(radians)}`;
  };
  return `M ${point(start)} A ${radius} ${radius} 0 ${sweep > 180 ? 1 : 0} 1 ${point(start + sweep)}`;
}
