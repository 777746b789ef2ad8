import { type DefaultValues, type FieldValues, type Path, type Resolver, useForm } from 'react-hook-form';
import { useToastMessage } from '@/core/use-toast-message';

/** A form that says in a toast what is wrong with the first field that fails, in the order of its values. */
export function useAccountForm<Values extends FieldValues>(
  defaultValues: Values,
  getValidation: () => Resolver<Values>,
  onSubmit: (values: Values) => Promise<void>,
) {
  const { showToast } = useToastMessage();
  const { control, handleSubmit, setFocus, formState } = useForm<Values>({
    defaultValues: defaultValues as DefaultValues<Values>,
    resolver: getValidation(),
    // The keyboard would cover half of what the colours and the toast say.
    shouldFocusError: false,
  });
  const submit = handleSubmit(onSubmit, (errors) => {
    const firstWrong = Object.keys(defaultValues).find((name) => errors[name]);
    if (firstWrong) showToast({ message: String(errors[firstWrong]?.message), variant: 'error' });
  });
  return {
    control,
    focus: (name: Path<Values>) => setFocus(name),
    submit: () => void submit(),
    isSubmitting: formState.isSubmitting,
  };
}
