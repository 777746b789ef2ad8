import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { FadeIn, FadeOut, LinearTransition, SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { t } from '@/core/translations';
import { useDebounced } from '@/core/use-debounced';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { SearchIcon } from '@/design-system/icons/search-icon';
import { colorTokens, fontFace, fonts, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { onHardwareBack } from '@/platform/hardware-back';
import { isAndroid } from '@/platform/os';
import { Text } from '../text/text';
import { TextButton } from '../text-button/text-button';
import { AnimatedView } from '../view/view';

type SearchBarProps = {
  /** Receives the text once typing has paused for `debounceMS`. */
  onSearch?: (text: string) => void;
  debounceMS?: number;
  placeholder?: string;
  /** The bar is the active search field of its screen: it holds the keyboard and may offer Cancel. */
  isFocused?: boolean;
  showCancel?: boolean;
  /** Makes the bar a button that leads to the search, until `isFocused` makes it the search's field. */
  onPress?: () => void;
  onCancel?: () => void;
  style?: StyleProp<ViewStyle>;
};

const { search } = colorTokens.componentColors.formElements;

export function SearchBar({
  onSearch,
  debounceMS = 200,
  placeholder = t('search:placeholder'),
  isFocused = false,
  showCancel = true,
  onPress,
  onCancel,
  style,
}: SearchBarProps) {
  const [text, setText] = useState('');
  const field = useRef<TextInput>(null);
  const isScreenFocused = useIsFocused();
  const isButton = onPress !== undefined && !isFocused;
  const searchLater = useDebounced((typed: string) => onSearch?.(typed), debounceMS);

  const change = (typed: string) => {
    setText(typed);
    searchLater(typed);
  };
  const clear = () => {
    change('');
    // In a browser the press has taken the cursor out of the field.
    field.current?.focus();
  };
  const cancel = () => {
    field.current?.blur();
    setText('');
    onCancel?.();
  };

  useEffect(() => {
    // Android hands the focus of a closed screen's field to any other that it finds (`ViewGroup.removeViewInternal`).
    if (!isScreenFocused) field.current?.blur();
    else if (isFocused) field.current?.focus();
  }, [isScreenFocused, isFocused]);

  // A search that opened in place is no page that the system's back button could leave.
  const isOpenInPlace = onPress !== undefined && isFocused && isScreenFocused;
  const goBack = useEffectEvent(() => {
    cancel();
    return true;
  });
  useEffect(() => (isOpenInPlace ? onHardwareBack(() => goBack()) : undefined), [isOpenInPlace]);

  return (
    <Pressable
      accessible={isButton}
      tabIndex={isButton ? 0 : -1}
      role={isButton ? 'button' : undefined}
      style={[styles.bar, style]}
      onPress={isButton ? onPress : undefined}
    >
      <AnimatedView row centerX layout={LinearTransition} style={styles.field}>
        <SearchIcon />
        {isButton ? (
          <Text
            variant="callout"
            color={colorTokens.foreground.lowEmphasis}
            numberOfLines={1}
            style={styles.hint}
          >
            {placeholder}
          </Text>
        ) : (
          <TextInput
            ref={field}
            autoFocus={isFocused}
            value={text}
            onChangeText={change}
            placeholder={placeholder}
            placeholderTextColor={colorTokens.foreground.lowEmphasis}
            selectionColor={colorTokens.primary.default}
            cursorColor={colorTokens.primary.default}
            allowFontScaling={false}
            // A Turkish keyboard's capital "i" keeps its dot, and is found nowhere.
            autoCapitalize="none"
            returnKeyType="search"
            style={styles.input}
          />
        )}
        {text !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('common:reset')}
            hitSlop={normalizedSizes.size2}
            style={styles.clear}
            onPress={clear}
          >
            <CloseIcon
              width={normalizedSizes.size1_5}
              height={normalizedSizes.size1_5}
              color={search.inputBg}
            />
          </TouchableOpacity>
        )}
      </AnimatedView>
      {isFocused && showCancel && (
        <AnimatedView
          entering={isAndroid ? FadeIn : SlideInRight}
          exiting={isAndroid ? FadeOut : SlideOutRight}
        >
          <TextButton text={t('common:cancel')} onPress={cancel} />
        </AnimatedView>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: normalizedSizes.size4_5,
    paddingHorizontal: normalizedSizes.size5,
    backgroundColor: colorTokens.base.white,
  },
  field: {
    flex: 1,
    gap: normalize(5),
    minHeight: isAndroid ? normalizedSizes.size11 : undefined,
    paddingHorizontal: normalizedSizes.size3,
    paddingVertical: isAndroid ? 0 : normalizedSizes.size3,
    borderRadius: normalize(11),
    backgroundColor: search.inputBg,
  },
  hint: { flex: 1 },
  input: {
    flex: 1,
    minWidth: 0,
    // An Android field brings paddings of its own, which would cut the text on low screens.
    padding: 0,
    height: isAndroid ? normalizedSizes.size11 : undefined,
    ...fontFace(),
    fontSize: fonts.callout.fontSize,
    color: colorTokens.foreground.highEmphasis,
  },
  clear: {
    padding: normalizedSizes.size1_5,
    borderRadius: normalizedSizes.size5,
    backgroundColor: colorTokens.foreground.solidPrimary,
  },
});
