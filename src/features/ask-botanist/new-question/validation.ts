/*
 * Holds the rules, the value type and the blank start of the question form.
 */
import { z } from 'zod';
import { t } from '@/core/translations';

/**
 * One text for both bounds: 2 and 41 characters fail alike. As a function, it is translated when
 * needed.
 */
const titleLength = { error: () => t('askBotanist:newQuestion.titleLength') };

export const newQuestionValidationSchema = z.object({
  email: z
    .string()
    .trim()
    .pipe(z.email({ error: () => t('auth:validation.emailInvalid') })),
  title: z.string().min(3, titleLength).max(40, titleLength),
  question: z.string(),
  /** The stored path of the photo. */
  image: z.string().nullable(),
});

export type NewQuestionFormValues = z.infer<typeof newQuestionValidationSchema>;

export const defaultNewQuestionFormValues: NewQuestionFormValues = {
  email: '',
  title: '',
  question: '',
  image: null,
};
