import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { AnimatedView, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

type ChangingTextProps = { step: number; height: number; duration: number; children: ReactNode };

/** A few lines that make way upwards for the next step's, in a place that keeps its height. */
export function ChangingText({ step, height, duration, children }: ChangingTextProps) {
  return (
    <View height={height}>
      <AnimatedView
        key={step}
        center
        space={normalizedSizes.size0_5}
        px={normalizedSizes.size5}
        style={StyleSheet.absoluteFill}
        entering={FadeInUp.duration(duration)}
        exiting={FadeOutUp.duration(duration)}
      >
        {children}
      </AnimatedView>
    </View>
  );
}
