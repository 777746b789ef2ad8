/*
 * Connects one named value of a react-hook-form form to an `AuthTextInput`: the value and the
 * error state flow down, changes and blurs flow back up.
 */
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { AuthTextInput, type AuthTextInputProps } from './auth-text-input';

type FormTextFieldProps<Values extends FieldValues> = Omit<
  AuthTextInputProps,
  'ref' | 'value' | 'onChangeText' | 'onBlur' | 'hasError'
> & {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** Gives the keyboard a key that leads on to the next field. */
  onNext?: () => void;
};

/** An `AuthTextInput` that belongs to a form. */
export function FormTextField<Values extends FieldValues>({
  control,
  name,
  onNext,
  ...input
}: FormTextFieldProps<Values>) {
  const { field, fieldState } = useController({ control, name });
  // The order of the spreads decides who wins: `input` may replace `autoCapitalize` or the keys
  // set for `onNext`, but not the form's own value and handlers after it. `submitBehavior:
  // 'submit'` keeps the field from blurring on its own, so `onNext` moves the focus.
  return (
    <AuthTextInput
      ref={field.ref}
      autoCapitalize="none"
      {...(onNext && { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: onNext })}
      {...input}
      value={field.value}
      hasError={fieldState.invalid}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
  );
}
