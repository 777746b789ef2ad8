/*
 * Stands in for the statistics page while its figures load: a box for the banner, then three
 * sections, the middle one with a ring and rows like those of the care breakdown. The delays are
 * fixed by hand and passed down, so the pulse travels from top to bottom.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Skeleton, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

const { size2, size3, size3_5, size4, size5, size6, size7_5, size16, size28, size40, size56 } =
  normalizedSizes;

type BlockProps = { width: number; height?: number; delayMs: number };

/**
 * The height falls back to size4, so blocks of that height give just a width and a delay.
 */
const Block = ({ width, height = size4, delayMs }: BlockProps) => (
  <Skeleton width={width} height={height} radius={size2} delayMs={delayMs} />
);

/** Each block pulses a little after the one before it. */
export const PlantStatisticsSkeleton = () => (
  <View space={size5}>
    <View p={size5} space={size3_5} style={styles.box}>
      <Block width={size40} delayMs={0} />
      <Block width={size28} height={size3} delayMs={80} />
    </View>
    <Section delayMs={0} />
    <Section delayMs={240}>
      <View centerX p={size5} space={size5} style={styles.content}>
        <Skeleton width={size56} height={size56} radius={size56 / 2} delayMs={480} />
        {[560, 640, 720, 800].map((delayMs) => (
          <View key={delayMs} row centerX space={size3} style={styles.row}>
            <Block width={size6} height={size6} delayMs={delayMs} />
            <View flex={1}>
              <Block width={size28} delayMs={delayMs} />
            </View>
            <Block width={size6} delayMs={delayMs} />
          </View>
        ))}
      </View>
    </Section>
    <Section delayMs={640} />
  </View>
);

/**
 * Spreads its own blocks over 160 ms from the delay it is given. The middle section starts at 240,
 * so its blocks pulse at 240, 320 and 400; its ring follows at 480 and its rows from 560 to 800.
 * Moving one start means moving those after it.
 */
const Section = ({ delayMs, children }: { delayMs: number; children?: ReactNode }) => (
  <View space={size2}>
    <Block width={size28} height={size5} delayMs={delayMs} />
    <View style={styles.box}>
      <View row centerX space={size3} p={size4}>
        <Block width={size6} height={size6} delayMs={delayMs} />
        <Block width={size6} height={size7_5} delayMs={delayMs + 80} />
        <Block width={size16 * 2} delayMs={delayMs + 160} />
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colorTokens.borders.default, borderRadius: size3 },
  content: { borderTopWidth: 0.5, borderTopColor: colorTokens.borders.default },
  row: { alignSelf: 'stretch' },
});
