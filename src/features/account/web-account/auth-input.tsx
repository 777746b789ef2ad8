/*
 * Draws one text field with its frame, its error message and a small control at its end. The text
 * lives with the owner, so typing, emptying and the clearing of a password all go out through
 * onChangeText and come back as value. The component itself keeps just two things: whether a
 * password is hidden, and whether the field was really left since the last focus. A press anywhere
 * in the frame opens the keyboard for the inner input.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, fontFace, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { isLeft, keepCaret, keepFocus, openKeyboard, passedOver } from '../forms/keep-focus';
import { CloseEyeIconV2, CloseIconV2, OpenEyeIconV2 } from './icons';

const { foreground, primary, warning } = colorTokens;
const ERROR_COLOR = '#ED5B1C';

/**
 * satisfies checks each entry as TextInputProps yet keeps the exact keys, from which the variant
 * type is made. The chosen entry is spread before the caller's own props, so a caller can override
 * it, for example with another autoComplete.
 */
const settings = {
  text: {},
  email: {
    autoCapitalize: 'none',
    autoCorrect: false,
    keyboardType: 'email-address',
    textContentType: 'emailAddress',
    autoComplete: 'email',
  },
  password: { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'current-password' },
} satisfies Record<string, TextInputProps>;

/**
 * Two props are taken out because the component decides them: style goes to the outer view instead
 * of the input, and secureTextEntry follows from the variant and the eye control.
 */
type AuthInputProps = Omit<TextInputProps, 'style' | 'secureTextEntry'> & {
  ref?: Ref<TextInput>;
  variant?: keyof typeof settings;
  error?: string;
  /** Of the whole field, its message included. */
  style?: StyleProp<ViewStyle>;
};

/** A field of the sign-in window. The owner holds the text and says what is wrong with it. */
export function AuthInput({
  ref,
  variant = 'text',
  value = '',
  error,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: AuthInputProps) {
  const field = useRef<TextInput>(null);
  // The component needs the input for itself, to open the keyboard and keep the caret, so the
  // caller's ref is given the same input through this handle.
  useImperativeHandle(ref, () => field.current as TextInput);
  const [isHidden, setIsHidden] = useState(true);
  // A ref and not state, because a change of it alters nothing on the screen.
  const wasLeft = useRef(false);
  const isPassword = variant === 'password';

  // The flag must be read before it is reset. After "garden", a blur that counts as leaving and a
  // new focus, the owner is told '' and the field empties; a further focus without such a blur
  // leaves the text alone.
  const focus: TextInputProps['onFocus'] = (event) => {
    playHaptic('light');
    // A half-remembered password is easier typed again than mended unseen.
    if (wasLeft.current && value) onChangeText?.('');
    wasLeft.current = false;
    onFocus?.(event);
  };
  const leave: TextInputProps['onBlur'] = (event) => {
    // Set for passwords only, and only if isLeft accepts the blur; after any other blur the text
    // survives the next focus.
    wasLeft.current = isPassword && isLeft(event);
    onBlur?.(event);
  };

  return (
    <View style={style}>
      <Pressable
        {...keepFocus}
        accessible={false}
        tabIndex={-1}
        style={styles.box}
        onPress={() => openKeyboard(field.current)}
      >
        <TextInput
          ref={field}
          value={value}
          aria-label={input.placeholder}
          allowFontScaling={false}
          placeholderTextColor={foreground.lowEmphasis}
          selectionColor={primary.default}
          {...settings[variant]}
          {...input}
          secureTextEntry={isPassword && isHidden}
          style={[styles.input, !!error && styles.wrong]}
          onChangeText={onChangeText}
          onFocus={focus}
          onBlur={leave}
        />
        {variant === 'email' && !!value && (
          <Control label={t('common:reset')} onPress={() => onChangeText?.('')}>
            <CloseIconV2 color={foreground.highEmphasis} />
          </Control>
        )}
        {isPassword && !!value && (
          <Control
            label={t('auth:showPassword')}
            isOn={!isHidden}
            onPress={() => keepCaret(field, () => setIsHidden(!isHidden))}
          >
            {isHidden ? (
              <OpenEyeIconV2 color={foreground.highEmphasis} />
            ) : (
              <CloseEyeIconV2 color={foreground.highEmphasis} />
            )}
          </Control>
        )}
      </Pressable>
      {!!error && (
        <Text variant="footnote2" color={ERROR_COLOR} accessibilityLiveRegion="polite" style={styles.message}>
          {error}
        </Text>
      )}
    </View>
  );
}

type ControlProps = { label: string; isOn?: boolean; onPress: () => void; children: ReactNode };

/**
 * The type of control hangs on whether isOn was given at all, not on its value. The reset control
 * passes none and is a button; the eye passes false while the password is hidden and is still a
 * switch, merely unchecked. A plain truth test would mix up the two.
 */
function Control({ label, isOn, onPress, children }: ControlProps) {
  const press = () => {
    playHaptic('light');
    onPress();
  };
  return (
    <Pressable
      // Whoever goes on from the address by the Tab key wants to write the password, not to empty the field.
      {...(isOn === undefined && passedOver)}
      role={isOn === undefined ? 'button' : 'switch'}
      aria-label={label}
      aria-checked={isOn}
      hitSlop={touchMargin}
      style={styles.control}
      onPress={press}
    >
      {children}
    </Pressable>
  );
}

/**
 * Widens the area that reacts to a finger beyond the 24 by 24 box of the control.
 */
const touchMargin = {
  top: normalizedSizes.size2,
  bottom: normalizedSizes.size2,
  left: normalizedSizesWidth.size2,
  right: normalizedSizesWidth.size2,
};

/**
 * In the input, minWidth 0 lets a long text shrink within the row instead of pushing the control
 * out, and alignSelf stretches it over the full height of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size3,
    height: normalizedSizes.size15,
    paddingHorizontal: normalizedSizesWidth.size4,
    borderRadius: normalizedSizes.size4,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    // The caret shows where the focus is; a browser would frame the inner field.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...fontFace(),
    fontSize: fonts.callout.fontSize,
    color: foreground.highEmphasis,
  },
  wrong: { color: warning.dark },
  control: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24 },
  message: { marginTop: normalizedSizes.size1, marginHorizontal: normalizedSizesWidth.size1 },
});
