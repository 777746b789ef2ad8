import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, fontFace, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { ClosedEyeIcon, OpenEyeIcon } from './icons';
import { isLeft, keepCaret, keepFocus, openField, passedOver } from './keep-focus';

type AuthTextInputHandle = { focus: () => void };

export type AuthTextInputProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<AuthTextInputHandle>;
  label: string;
  isPassword?: boolean;
  hasError?: boolean;
};

/** A field of the account forms: only its label, until it is pressed or holds a text. */
export function AuthTextInput({
  ref,
  label,
  isPassword = false,
  hasError = false,
  value = '',
  onBlur,
  ...input
}: AuthTextInputProps) {
  const field = useRef<TextInput>(null);
  const [isEditing, setIsEditing] = useState(false);
  const [isHidden, setIsHidden] = useState(isPassword);

  const focus = () => openField(() => setIsEditing(true), field);
  useImperativeHandle(ref, () => ({ focus }));

  return (
    <Pressable
      {...keepFocus}
      accessible={!isEditing}
      role={isEditing ? undefined : 'button'}
      tabIndex={isEditing ? -1 : 0}
      style={[styles.box, hasError && styles.wrong]}
      onPress={focus}
    >
      <View flex={1} centerY>
        <Text variant="footnote" weight="semibold" color={colorTokens.foreground.solidPrimary}>
          {label}
        </Text>
        {isEditing && (
          <TextInput
            ref={field}
            aria-label={label}
            selectionColor={colorTokens.primary.default}
            // To the keyboard, a password that is shown is a text like others, to be learned and suggested.
            autoCorrect={isPassword ? false : undefined}
            {...input}
            value={value}
            allowFontScaling={false}
            secureTextEntry={isPassword && isHidden}
            style={styles.input}
            onBlur={(event) => {
              if (value === '' && isLeft(event)) setIsEditing(false);
              onBlur?.(event);
            }}
          />
        )}
      </View>
      {isPassword && isEditing && (
        <Pressable
          // An empty field closes as the focus leaves it, and the eye is gone before it could take that.
          {...(value === '' && passedOver)}
          role="switch"
          aria-label={t('auth:showPassword')}
          aria-checked={!isHidden}
          hitSlop={normalizedSizes.size3}
          onPress={() => keepCaret(field, () => setIsHidden(!isHidden))}
        >
          {isHidden ? <ClosedEyeIcon /> : <OpenEyeIcon />}
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size3,
    height: normalizedSizes.size16,
    paddingHorizontal: normalizedSizesWidth.size4,
    borderRadius: normalizedSizes.size4,
    borderWidth: 1,
    borderColor: colorTokens.borders.borderDisabled,
    backgroundColor: colorTokens.surface.secondary,
  },
  wrong: { borderColor: colorTokens.warning.default, backgroundColor: colorTokens.warning.soft },
  input: {
    padding: 0,
    // The caret shows where the focus is; a browser would frame the inner field.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...fontFace(),
    fontSize: fonts.body3.fontSize,
    color: colorTokens.foreground.highEmphasis,
  },
});
