/*
 * Collects an address, a title, a question, a plant and a photo, and hands the prepared question
 * to the chat page through the store. Four of these live in the form, while the plant lives in the
 * store, because it is picked on another page. Submitting checks the form, stores the message,
 * replaces this page with the chat and lets go of the plant.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { router } from 'expo-router';
import { type ComponentProps, useState } from 'react';
import { type Control, Controller, useForm } from 'react-hook-form';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, FormImageInput, FormTextInput, Header, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { selectSelectedPlant, setSelectedPlant } from '@/features/catalogue/search/slice';
import { setPredefinedMessage } from '../slice';
import { PlantSelector } from './plant-selector';
import {
  defaultNewQuestionFormValues,
  type NewQuestionFormValues,
  newQuestionValidationSchema,
} from './validation';

/** Prepares the first question of a new chat, which the chat then sends by itself. */
export function NewQuestion() {
  // Goes to the photo input and on to the chat page, so that both work with the same chat.
  const { chatId = '' } = useAppLocalSearchParams();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const plant = useAppSelector(selectSelectedPlant);
  // Holds back the continue button while a photo is on its way, so that the form is not submitted
  // in the middle of an upload.
  const [isUploading, setIsUploading] = useState(false);
  // The photo has no field component of its own: its path is written into the form with setValue
  // and starts as null.
  const { control, handleSubmit, setValue } = useForm({
    defaultValues: defaultNewQuestionFormValues,
    resolver: zodResolver(newQuestionValidationSchema),
  });

  // The callback runs only when the schema accepts the values; otherwise the messages appear at
  // the fields. Empty parts are dropped before joining: 'Why yellow?' with the plant 'Ficus'
  // becomes 'Why yellow? Ficus', and without a plant the question stands alone.
  const openChat = handleSubmit(({ image, title, question }) => {
    // The botanist reads nothing but this text.
    const questionOnPlant = [question, plant?.name].filter(Boolean).join(' ');
    // Must come before the navigation, since the route carries only the chat id and the referrer,
    // not the question.
    dispatch(setPredefinedMessage({ image, title, question: questionOnPlant }));
    // In the form's place: the way back from the chat leads to the inbox.
    router.replace({ pathname: '/chat', params: { chatId, referrer: 'new-question' } });
    // Otherwise the next question would start out with this plant. The name is already part of the
    // stored text.
    dispatch(setSelectedPlant(null));
  });

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Header backVisible withBottomBorder center={t('askBotanist:newQuestion.title')} />
        <Field
          control={control}
          name="email"
          label={t('askBotanist:newQuestion.fields:email:label')}
          placeholder={t('askBotanist:newQuestion.fields:email:placeholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
        />
        <Field
          control={control}
          name="title"
          label={t('askBotanist:newQuestion.fields:title:label')}
          placeholder={t('askBotanist:newQuestion.fields:title:placeholder')}
        />
        <Field
          control={control}
          name="question"
          label={t('askBotanist:newQuestion.fields:question:label')}
          placeholder={t('askBotanist:newQuestion.fields:question:placeholder')}
          multiline
          noChevron
        />
        <PlantSelector />
        <FormImageInput
          label={t('askBotanist:newQuestion.fields:photos:label')}
          chatId={chatId}
          onImageSelect={(image) => setValue('image', image)}
          onImageUploading={setIsUploading}
        />
      </ScrollView>
      <View
        px={normalizedSizesWidth.size5}
        pt={normalizedSizes.size2}
        pb={Math.max(bottom, normalizedSizes.size5)}
      >
        <Button title={t('common:continue')} disabled={isUploading} onPress={openChat} />
      </View>
    </KeyboardAvoidingView>
  );
}

type FieldProps = ComponentProps<typeof FormTextInput> & {
  control: Control<NewQuestionFormValues>;
  /**
   * Text fields only: the photo may be null, which a text input cannot take.
   */
  name: 'email' | 'title' | 'question';
};

/**
 * Ties a text row to the form. The passed props are spread first, so that value, error and
 * handlers from the form win over them.
 */
const Field = ({ control, name, ...row }: FieldProps) => (
  <Controller
    control={control}
    name={name}
    render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
      <FormTextInput {...row} value={value} error={error?.message} onChangeText={onChange} onBlur={onBlur} />
    )}
  />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.surface.backgroundPrimary },
});
