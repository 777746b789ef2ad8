/*
 * Draws a compass sign with three sparks in one muted colour, for use where location access is
 * explained.
 */
import { colorTokens } from '@/design-system/tokens';
import { SparkledIcon, type SparkledIconProps } from '@/features/tools/sparkled-icon';

const COMPASS =
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24Zm51.58 57.79-32 64a4.08 4.08 0 0 1-1.79 1.79l-64 32a4 4 0 0 1-5.37-5.37l32-64a4.08 4.08 0 0 1 1.79-1.79l64-32a4 4 0 0 1 5.37 5.37Z';
const sparkColor = colorTokens.componentColors.badge.primaryBadge.fgDisabled;

/**
 * Sizes passed in replace the default of 140, while sign and colours come after the spread and
 * stay fixed.
 */
export const LocationSparkle = (props: Pick<SparkledIconProps, 'width' | 'height'>) => (
  <SparkledIcon
    width={140}
    height={140}
    {...props}
    sign={COMPASS}
    sparkColor1={sparkColor}
    sparkColor2={sparkColor}
    sparkColor3={sparkColor}
  />
);
