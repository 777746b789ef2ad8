/*
 * Draws a titled row that scrolls sideways, in which the user picks one value or several. The row
 * keeps no state of its own: the choice comes in as `selectedValue`, a press works out the next
 * one, and `onSelect` hands it to the parent, which has to pass it back for the row to show it.
 * Single and multiple choice share one path, because the choice is made a list first and turned
 * back into a bare value, a list or null at the end. An item becomes a captioned picture if
 * pictures are asked for and it has one, otherwise a text chip.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { AnimatedView, Image, Text, View } from '@/components';
import { CheckIcon } from '@/design-system/icons/check-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth, rgba } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { primaryButton } = colorTokens.componentColors.buttons;

/**
 * A bare string belongs to single choice and a list to multiple choice. Null means that nothing is
 * chosen; the row reports null rather than an empty list.
 */
type Choice = string | string[] | null;
/**
 * `value` is both what is reported and the React key, so it must be unique within a row.
 */
type Item = { label: string; image?: string; value: string };

type SelectableProps = {
  title: string;
  items: Item[];
  selectedValue?: Choice;
  onSelect: (value: Choice) => void;
  multiSelect?: boolean;
  /** Items with a picture show it. */
  isImage?: boolean;
  /** The pictures are round. */
  fullRounded?: boolean;
};

/** A row of things to choose one or several of. */
export function Selectable({
  title,
  items,
  selectedValue = null,
  onSelect,
  multiSelect = false,
  isImage = false,
  fullRounded = false,
}: SelectableProps) {
  // Null becomes [], 'sun' becomes ['sun'], and ['3', '7'] stays as it is, since flat() opens one
  // level of nesting.
  const chosen = [selectedValue ?? []].flat();

  const toggle = (value: string) => {
    // Single choice starts from an empty list, so a new value replaces the old one instead of
    // joining it.
    const others = multiSelect ? chosen.filter((other) => other !== value) : [];
    // With ['3', '7'] chosen, a press on '3' leaves ['7'] and a press on '9' gives ['3', '7',
    // '9']. In single choice, a press on the chosen value leaves nothing, so it can be undone.
    const next = chosen.includes(value) ? others : [...others, value];
    // In single choice a list that is not empty holds just the pressed value, which can therefore
    // go out bare.
    onSelect(next.length === 0 ? null : multiSelect ? next : value);
  };

  return (
    <View role={multiSelect ? 'group' : 'radiogroup'} aria-label={title} space={normalizedSizes.size3}>
      <Text role="heading" weight="bold" style={styles.title}>
        {title}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map(({ label, image, value }) => {
          const isActive = chosen.includes(value);
          return (
            <Pressable
              key={value}
              role={multiSelect ? 'checkbox' : 'radio'}
              aria-label={label}
              aria-checked={isActive}
              onPress={() => toggle(value)}
            >
              {isImage && image ? (
                <ImageGroupItem label={label} image={image} isActive={isActive} fullRounded={fullRounded} />
              ) : (
                <ButtonGroupItem label={label} isActive={isActive} />
              )}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

function ButtonGroupItem({ label, isActive }: { label: string; isActive: boolean }) {
  return (
    <View style={[styles.chip, isActive && styles.activeChip]}>
      <Text variant="footnote" weight="medium" color={isActive ? primaryButton.fg : primaryButton.fg2}>
        {label}
      </Text>
    </View>
  );
}

type ImageGroupItemProps = { label: string; image: string; isActive: boolean; fullRounded: boolean };

function ImageGroupItem({ label, image, isActive, fullRounded }: ImageGroupItemProps) {
  return (
    <View centerX space={normalizedSizes.size2}>
      <View center style={[styles.picture, fullRounded && styles.round]}>
        <Image
          source={image}
          // A category's plants stand on the right, where a card at home has no title.
          contentPosition={fullRounded ? 'center' : 'right'}
          style={StyleSheet.absoluteFill}
        />
        {isActive && (
          <AnimatedView
            center
            entering={FadeIn.duration(200)}
            exiting={FadeOut.duration(150)}
            style={styles.check}
          >
            <CheckIcon width={normalize(16)} height={normalize(16)} />
          </AnimatedView>
        )}
      </View>
      <Text variant="footnote2" center numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const PICTURE_SIZE = normalize(100);
const CHECK_SIZE = normalize(32);

/**
 * `round` comes after `picture` in the style list, so its border and radius win. Half of
 * PICTURE_SIZE makes the square a circle, and the hidden overflow cuts the image to that shape.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: normalizedSizesWidth.size5 },
  row: { gap: normalizedSizes.size3, paddingHorizontal: normalizedSizesWidth.size5 },
  chip: {
    paddingVertical: normalizedSizes.size2_5,
    paddingHorizontal: normalizedSizes.size4,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.surface.secondary,
  },
  activeChip: { borderColor: primaryButton.bg, backgroundColor: primaryButton.bg },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
    overflow: 'hidden',
    backgroundColor: colorTokens.tertiary.light,
  },
  round: { borderWidth: 0, borderRadius: PICTURE_SIZE / 2 },
  check: {
    width: CHECK_SIZE,
    height: CHECK_SIZE,
    borderRadius: CHECK_SIZE / 2,
    backgroundColor: rgba('azureRadiance700', 0.8),
  },
  label: { width: normalize(84) },
});
