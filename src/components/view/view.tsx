import type { ComponentProps } from 'react';
import { View as NativeView, type ViewProps as NativeViewProps, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

type Shorthands = {
  p?: ViewStyle['padding'];
  px?: ViewStyle['paddingHorizontal'];
  py?: ViewStyle['paddingVertical'];
  pr?: ViewStyle['paddingRight'];
  pl?: ViewStyle['paddingLeft'];
  pt?: ViewStyle['paddingTop'];
  pb?: ViewStyle['paddingBottom'];
  m?: ViewStyle['margin'];
  mx?: ViewStyle['marginHorizontal'];
  my?: ViewStyle['marginVertical'];
  space?: ViewStyle['gap'];
  radius?: ViewStyle['borderRadius'];
  color?: ViewStyle['backgroundColor'];
} & Pick<ViewStyle, 'flex' | 'width' | 'height' | 'maxHeight' | 'maxWidth' | 'zIndex'>;

export type ViewProps = NativeViewProps &
  Shorthands & {
    ref?: React.Ref<NativeView>;
    row?: boolean;
    center?: boolean;
    /** Centres across the children's direction: in a `row`, that is vertically. */
    centerX?: boolean;
    /** Centres along the children's direction. */
    centerY?: boolean;
  };

/** A layout box with short names for the styles that designs use most. */
export function View({
  flex,
  p,
  px,
  py,
  pr,
  pl,
  pt,
  pb,
  m,
  mx,
  my,
  space,
  radius,
  color = 'transparent',
  width,
  height,
  maxHeight,
  maxWidth,
  zIndex,
  row,
  center,
  centerX,
  centerY,
  style,
  ...rest
}: ViewProps) {
  const shorthands = {
    flex,
    padding: p,
    paddingHorizontal: px,
    paddingVertical: py,
    paddingRight: pr,
    paddingLeft: pl,
    paddingTop: pt,
    paddingBottom: pb,
    margin: m,
    marginHorizontal: mx,
    marginVertical: my,
    gap: space,
    borderRadius: radius,
    backgroundColor: color,
    width,
    height,
    maxHeight,
    maxWidth,
    zIndex,
  };
  return (
    <NativeView
      style={[
        shorthands,
        row && styles.row,
        (center || centerX) && styles.centerX,
        (center || centerY) && styles.centerY,
        style,
      ]}
      {...rest}
    />
  );
}

const styles = {
  row: { flexDirection: 'row' },
  centerX: { alignItems: 'center' },
  centerY: { justifyContent: 'center' },
} as const;

const AnimatedBox = Animated.createAnimatedComponent(View);
export type AnimatedViewProps = ComponentProps<typeof AnimatedBox>;

/** `View` for animated styles and for `entering`, `exiting` and `layout` animations. */
export function AnimatedView({ layout, ...props }: AnimatedViewProps) {
  // Where Android removes animations, reanimated's `addOngoingAnimations` would leave a view that moves where it was.
  return <AnimatedBox layout={useReducedMotion() ? undefined : layout} {...props} />;
}
