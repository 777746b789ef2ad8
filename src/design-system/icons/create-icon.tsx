import type { ComponentType } from 'react';
import type { SvgProps } from './svg';

export type IconProps = SvgProps & { color?: string };

/**
 * Makes an icon of a drawing with one filled shape. `color` fills it; `width`, `height` and the rest go to the
 * drawing, which is scaled to fit.
 */
export function createIcon(
  Drawing: ComponentType<SvgProps>,
  defaults: { width: number; height: number; color: string } & SvgProps,
) {
  return function Icon({ color = defaults.color, ...props }: IconProps) {
    return <Drawing {...defaults} fill={color} {...props} />;
  };
}
