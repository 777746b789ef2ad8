/*
 * The icons of the water calculator, built in three ways. Four wrap imported Phosphor pictures,
 * one gives a drop to the sparkled icon as its sign, and one is drawn here from lines and shapes.
 */
import Armchair from '@phosphor-icons/core/fill/armchair-fill.svg';
import HalfDrop from '@phosphor-icons/core/fill/drop-half-fill.svg';
import Thermometer from '@phosphor-icons/core/fill/thermometer-fill.svg';
import Tree from '@phosphor-icons/core/fill/tree-fill.svg';
import { Path } from 'react-native-svg';
import { createIcon, type IconProps } from '@/design-system/icons/create-icon';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';
import { SparkledIcon, type SparkledIconProps } from '../sparkled-icon';

const { base, primary } = colorTokens;

/**
 * The area cards pass a `color` of their own to this icon and the next, according to whether the
 * card is selected.
 */
export const IndoorIcon = createIcon(Armchair, { width: 29, height: 28, color: base.black });
export const OutdoorIcon = createIcon(Tree, { width: 29, height: 28, color: base.white });
export const HumidityIcon = createIcon(HalfDrop, { width: 61, height: 60, color: primary.default });
export const TemperatureIcon = createIcon(Thermometer, { width: 61, height: 60, color: primary.default });

/**
 * The coordinates must lie on a square of 256, as SparkledIcon scales them by 0.075. A path drawn
 * on 24 units would come out only 1.8 wide.
 */
const DROP =
  'M174 47.75a254.19 254.19 0 0 0-41.45-38.3 8 8 0 0 0-9.18 0A254.19 254.19 0 0 0 82 47.75C54.51 79.32 40 112.6 40 144a88 88 0 0 0 176 0c0-31.4-14.51-64.68-42-96.25Zm9.85 105.59a57.6 57.6 0 0 1-46.56 46.55A8.75 8.75 0 0 1 136 200a8 8 0 0 1-1.32-15.89c16.57-2.79 30.63-16.85 33.44-33.45a8 8 0 0 1 15.78 2.68Z';

/**
 * The order of the props matters: width and height come before the spread, so a caller can change
 * them, while `sign` comes after it and stays the drop.
 */
export const WaterCalculatorIcon = (props: SparkledIconProps) => (
  <SparkledIcon width={24} height={24} {...props} sign={DROP} />
);

/** A pot with its width marked above the rim. */
export const DiameterIcon = ({ color = primary.default, ...props }: IconProps) => (
  <Svg width={72} height={60} viewBox="0 0 72 60" fill={color} {...props}>
    <Path d="M13 7.5h46M18 2.5l-5 5 5 5M54 2.5l5 5-5 5" {...measure} stroke={primary.dark} />
    <Path d="M12 20h48a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H12a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3Z" />
    <Path d="M14.5 35.5h43L53.7 54.7A4 4 0 0 1 49.8 58H22.2a4 4 0 0 1-3.9-3.3Z" opacity={0.8} />
  </Svg>
);

/**
 * Read when DiameterIcon renders, so it may stand below it. The fill of 'none' keeps the arrow
 * from taking over the SVG's fill, and `as const` keeps 'round' a literal, where a plain string
 * would be too wide for the line props.
 */
const measure = { fill: 'none', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
