import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from './svg';

// A browser would squeeze the drawing where space is short; a phone does not.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });

export type IconProps = SvgProps & { color?: string };

/**
 * Makes an icon of a drawing in one colour: `color` fills it and stands for its `currentColor`. `width`, `height` and
 * the rest go to the drawing, which is scaled to fit.
 */
export function createIcon(
  Drawing: ComponentType<SvgProps>,
  defaults: { width: number; height: number; color: string } & SvgProps,
) {
  return function Icon({ color = defaults.color, style, ...props }: IconProps) {
    return <Drawing {...defaults} color={color} fill={color} {...props} style={[styles.icon, style]} />;
  };
}
