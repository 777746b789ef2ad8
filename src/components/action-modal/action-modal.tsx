/*
 * Draws a sheet with a header, one button for each option and a close button. Whoever uses it owns
 * the sheet's ref and opens the sheet through it; the component itself calls the ref only to hide
 * the sheet on close.
 */
import type { RefObject } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { type ActionOption, OptionButton } from '../option-button/option-button';
import { Sheet, type SheetHandle, type SheetProps } from '../sheet/sheet';
import { Text } from '../text/text';
import { View } from '../view/view';

/**
 * The ref arrives as sheetRef and the children are built from options, so Sheet's own versions are
 * left out; its other props pass through.
 */
type ActionModalProps = Omit<SheetProps, 'ref' | 'children'> & {
  sheetRef: RefObject<SheetHandle | null>;
  title?: string;
  subtitle?: string;
  /**
   * Keys join title and position: 'Delete' in first place becomes Delete_0, so moving an option
   * remounts its button.
   */
  options: ActionOption[];
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Independent of the title: without one, the padded header and its border still appear unless
   * this is false.
   */
  showHeader?: boolean;
  showCloseButton?: boolean;
};

/** A sheet of actions. It stays open after a press, so that an action can hide it and open what comes next. */
export function ActionModal({
  sheetRef,
  title,
  subtitle,
  options,
  headerStyle,
  showHeader = true,
  showCloseButton = true,
  ...sheet
}: ActionModalProps) {
  // The caller's props come last and win over the defaults here. A style passed in replaces
  // styles.sheet instead of merging with it.
  return (
    <Sheet ref={sheetRef} isModal showClose={false} showHandle={false} style={styles.sheet} {...sheet}>
      {showHeader && (
        <View centerX style={[styles.header, headerStyle]}>
          <Text variant="footnote2" weight="bold" center color={colorTokens.foreground.lowEmphasis}>
            {title}
          </Text>
          {subtitle && (
            <Text variant="caption" center color={colorTokens.foreground.lowEmphasis}>
              {subtitle}
            </Text>
          )}
        </View>
      )}
      {options.map((option, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two actions may have the same title
        <OptionButton key={`${option.title}_${position}`} {...option} />
      ))}
      {showCloseButton && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.close}
          onPress={() => sheetRef.current?.hide()}
        >
          <Text variant="body3" weight="semibold" center>
            {t('common:close')}
          </Text>
        </TouchableOpacity>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  header: {
    gap: normalizedSizes.size1,
    padding: normalizedSizes.size4,
    borderBottomWidth: 1,
    borderColor: colorTokens.borders.default,
  },
  close: { paddingTop: normalizedSizes.size4, paddingBottom: normalizedSizes.size2 },
});
