import type { ComponentType, PropsWithChildren } from 'react';
import * as drawing from 'react-native-svg';
import type { SvgProps } from 'react-native-svg/lib/typescript/elements/Svg';

export type { SvgProps };

// The package's browser types leave out children and most props, which work there all the same.
export const Svg = drawing.Svg as ComponentType<SvgProps>;
export const Defs = drawing.Defs as ComponentType<PropsWithChildren>;
