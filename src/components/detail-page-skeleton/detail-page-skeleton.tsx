/*
 * Draws grey placeholders in the layout of a detail page: title lines, a row of pills, two info
 * cards and a block of text. Bar is the building piece for the lines, and InfoCard combines bars
 * with an icon. One flag switches between a standalone page, with a close button and space for the
 * cover, and a body that fits into a frame which has both.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { SafeIcon } from '@/design-system/icons/safe-icon';
import { SunOutlineIcon } from '@/design-system/icons/sun-outline-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { CloseButton } from '../close-button/close-button';
import { Skeleton } from '../skeleton/skeleton';
import { View } from '../view/view';

const sizes = normalizedSizes;
/**
 * Spread into both card icons, so that they share one size and one pale colour.
 */
const icon = { width: sizes.size5_5, height: sizes.size5_5, color: colorTokens.tertiary.light };

type DetailPageSkeletonProps = {
  /** For a page whose frame already draws the cover and the close button. */
  embeddedInLayout?: boolean;
};

/** What a detail page will look like, while its record loads. */
export function DetailPageSkeleton({ embeddedInLayout = false }: DetailPageSkeletonProps) {
  // The close button comes first in the tree, yet its own zIndex keeps it above the placeholders,
  // so the user can leave before loading ends. Standalone, the top padding of 325 leaves the place
  // of the cover free, and the sheet's rounded corners meet it. Embedded, the padding is 0 and the
  // style is false, which React Native ignores.
  return (
    <View flex={1}>
      {!embeddedInLayout && <CloseButton />}
      <Skeleton flex={1} pt={embeddedInLayout ? 0 : normalize(325, 'height')}>
        <View
          flex={1}
          p={sizes.size5}
          color={colorTokens.base.white}
          style={!embeddedInLayout && styles.sheet}
        >
          <Bar width={sizes.size72} height={sizes.size8} my={sizes.size2_5} />
          <Bar width={sizes.size24} height={sizes.size6} />
          <View row space={sizes.size1_5} my={sizes.size4}>
            <Bar width={sizes.size23} height={sizes.size8} />
            <Bar width={sizes.size23} height={sizes.size8} />
            <Bar width={sizes.size23} height={sizes.size8} />
            <Bar width={sizes.size23} height={sizes.size8} />
          </View>
          <View row space={normalize(7)}>
            <InfoCard icon={<SafeIcon {...icon} />} />
            <InfoCard icon={<SunOutlineIcon {...icon} />} />
          </View>
          <View my={sizes.size5} space={sizes.size3} style={styles.card}>
            <Bar width={sizes.size28} height={sizes.size3} radius={sizes.size2} />
            {Array.from({ length: 8 }, (_, line) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the lines are all the same
              <Bar key={line} width="100%" height={sizes.size3} radius={sizes.size2} />
            ))}
          </View>
        </View>
      </Skeleton>
    </View>
  );
}

/**
 * The width may be a percentage, as the full-width text lines need; the height is a number.
 */
type BarProps = { width: DimensionValue; height: number; radius?: number; my?: number };

/**
 * Only the radius has a default here; the other props reach Skeleton unchanged.
 */
const Bar = ({ radius = sizes.size24, ...props }: BarProps) => <Skeleton radius={radius} {...props} />;

function InfoCard({ icon }: { icon: ReactNode }) {
  // The icon sits in a Skeleton of transparent colour, so its own shape shows instead of a filled
  // block. Two short bars below stand for a label and its value.
  return (
    <View width={normalize(170)} height={normalize(108, 'height')} style={styles.card}>
      <Skeleton color="transparent" style={styles.icon}>
        {icon}
      </Skeleton>
      <View space={normalize(7, 'height')}>
        <Bar width={sizes.size23} height={sizes.size3_5} radius={sizes.size12_5} />
        <Bar width={sizes.size16} height={sizes.size3_5} radius={sizes.size12_5} />
      </View>
    </View>
  );
}

/**
 * The info cards and the text block share the card style, so a change to it affects both.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: sizes.size5, borderTopRightRadius: sizes.size5 },
  card: {
    paddingVertical: sizes.size4,
    paddingHorizontal: sizes.size4_5,
    borderWidth: 0.5,
    borderColor: colorTokens.tertiary.light,
    borderRadius: sizes.size3,
  },
  icon: { marginBottom: sizes.size5_5 },
});
