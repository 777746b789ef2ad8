import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens, normalizedSizes, rgba } from '@/design-system/tokens';
import { View } from '../view/view';
import { arcPath, finiteOr, layOutArcs, type RingSegment } from './ring-geometry';

export type { RingSegment };
/** `inset` counts from the outer edge of the chart. */
export type InnerRing = { inset: number; color: string; opacity?: number; strokeWidth?: number };

type SegmentedRingChartProps = {
  segments: RingSegment[];
  size?: number;
  strokeWidth?: number;
  /** Degrees between two arcs, before their round ends reach into it. */
  gapAngle?: number;
  /** -90 is twelve o'clock. */
  startAngle?: number;
  showTrack?: boolean;
  trackColor?: string;
  trackOpacity?: number;
  innerRings?: InnerRing[];
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const HAIRLINE = normalizedSizes.size0_5;

const defaultInnerRings: InnerRing[] = [
  { inset: normalizedSizes.size8, color: rgba('white', 0.85), strokeWidth: HAIRLINE },
  { inset: normalizedSizes.size9, color: rgba('white', 0.25), strokeWidth: HAIRLINE },
];

/** Shares of a whole as arcs of a ring, with room for something in its middle. */
export function SegmentedRingChart({
  segments,
  size,
  strokeWidth,
  gapAngle = 8,
  startAngle = -90,
  showTrack = false,
  trackColor = colorTokens.foreground.ghostEmphasis,
  trackOpacity = 1,
  innerRings = defaultInnerRings,
  style,
  contentContainerStyle,
  children,
}: SegmentedRingChartProps) {
  const width = finiteOr(normalizedSizes.size56, size);
  const stroke = finiteOr(normalizedSizes.size3, strokeWidth);
  const center = width / 2;
  const radius = Math.max(center - stroke / 2, 0);
  const separatorRadius = Math.max(radius - stroke / 2 - normalizedSizes.size2_5, 0);
  const arcs = radius > 0 ? layOutArcs(segments, finiteOr(0, gapAngle), startAngle) : [];
  const middle = { cx: center, cy: center, fill: 'none' };

  return (
    <View center width={width} height={width} style={style}>
      <Svg width={width} height={width} viewBox={`0 0 ${width} ${width}`} aria-hidden>
        {showTrack && radius > 0 && (
          <Circle
            {...middle}
            r={radius}
            stroke={trackColor}
            strokeWidth={stroke}
            strokeOpacity={trackOpacity}
          />
        )}
        {arcs.map((arc) => (
          <Path
            key={arc.id}
            d={arcPath(arc, center, radius)}
            stroke={arc.color}
            strokeWidth={stroke}
            strokeLinecap="round"
            fill="none"
          />
        ))}
        {separatorRadius > 0 && (
          <Circle
            {...middle}
            r={separatorRadius}
            stroke={colorTokens.borders.borderDisabled}
            strokeWidth={HAIRLINE}
          />
        )}
        {innerRings.map((ring, index) => {
          const ringRadius = center - finiteOr(0, ring.inset);
          const ringStroke = finiteOr(HAIRLINE, ring.strokeWidth);
          if (ringRadius <= 0 || ringStroke <= 0) return null;
          return (
            <Circle
              // biome-ignore lint/suspicious/noArrayIndexKey: a ring is its place in the list
              key={`inner-ring-${index}`}
              {...middle}
              r={ringRadius}
              stroke={ring.color}
              strokeWidth={ringStroke}
              strokeOpacity={ring.opacity}
            />
          );
        })}
      </Svg>
      {children && (
        <View center style={[StyleSheet.absoluteFill, contentContainerStyle]}>
          {children}
        </View>
      )}
    </View>
  );
}
