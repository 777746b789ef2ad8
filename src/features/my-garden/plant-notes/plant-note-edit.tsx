/*
 * Lets the user change the selected note and sends the result to the server. The page takes the
 * note out of the store once, the form turns it into a draft, `useNoteDraft` applies each change
 * to that draft, and `useSaveNote` sends what the draft then holds. The draft lives in the form's
 * own state, so leaving by Cancel drops it. A successful save leaves the page, while a failed one
 * keeps it open with the draft as it was.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { AttachmentPicker, Header, Spinner, TextButton } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { leavePage, useLeaveAfterWait } from '@/core/leave-page';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';
import { colorTokens, fontFace, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { GoHome } from '@/features/catalogue/frame/go-home';
import { isAndroid } from '@/platform/os';
import { MAX_NOTE_LENGTH } from './constants';
import { readNotesAnew, useUpdatePlantNoteMutation } from './endpoints';
import { PhotoSlots } from './photo-slots';
import type { PlantNote } from './schemas';
import { selectPlantNotes, setSelectedNote } from './slice';
import { type NoteDraft, useNoteDraft } from './use-note-draft';

/** Changes the text and the photos of the selected note. */
export function PlantNoteEdit() {
  // `useState` keeps only the value of the first render. A later change of the selection in the
  // store therefore cannot swap the note under a half-edited form.
  const [note] = useState(useAppSelector(selectPlantNotes).selectedNote);
  const dispatch = useAppDispatch();
  // Only the cleanup does anything: it clears the selection when the page goes away.
  useEffect(() => () => void dispatch(setSelectedNote(null)), [dispatch]);
  // Nothing is selected any more when a browser opens this page again.
  return note ? <NoteForm note={note} /> : <GoHome />;
}

/**
 * A component apart from the page, so that its hooks run only when there is a note to build the
 * draft from.
 */
function NoteForm({ note }: { note: PlantNote }) {
  // `changeContent` also accepts a function of the current draft. `useNoteDraft` depends on this,
  // because an upload may end long after it began and must not overwrite text typed in between.
  const [content, changeContent] = useState(toDraft(note));
  const draft = useNoteDraft(content, changeContent);
  const { isSaving, save } = useSaveNote(note, draft);
  // Done stays disabled at exactly one character and while a photo has no stored path. An empty
  // text is let through, since a note may consist of photos alone.
  const { text, setText, isUploading } = draft;
  // `addListener` returns the function that unsubscribes, and the effect below passes it on as its
  // cleanup.
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // Android would hand the focus on to the composer of the page below (`ViewGroup.removeViewInternal`).
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation]);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Header
        withBottomBorder
        center={t('plantDetail:notes.editNote')}
        // On iOS a modal page begins below the status bar.
        style={{ paddingTop: (isAndroid ? top : 0) + normalizedSizes.size3 }}
        LeftComponent={<TextButton text={t('common:cancel')} onPress={leavePage} />}
        RightComponent={
          isSaving ? (
            <Spinner size="small" color={colorTokens.primary.default} />
          ) : (
            <TextButton
              text={t('common:done')}
              textProps={{ weight: 'semibold' }}
              disabled={text.length === 1 || isUploading}
              onPress={save}
            />
          )
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <TextInput
          multiline
          allowFontScaling={false}
          aria-label={t('plantDetail:notes.placeholder')}
          maxLength={MAX_NOTE_LENGTH}
          placeholder={t('plantDetail:notes.placeholder')}
          placeholderTextColor={colorTokens.foreground.lowEmphasis}
          selectionColor={colorTokens.primary.default}
          value={text}
          style={styles.text}
          onChangeText={setText}
        />
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.photos}
        >
          <PhotoSlots draft={draft} style={styles.photo} />
        </ScrollView>
      </ScrollView>
      <AttachmentPicker {...draft.picker} closeButtonTopPadding={normalizedSizes.size3} />
    </KeyboardAvoidingView>
  );
}

/**
 * Paths and addresses belong together by index. With paths `a`, `b` and addresses `[x, null]`, the
 * second photo gets slot 1, an empty `uri` and the path `b`. That path marks it as stored, so it
 * is neither waited for nor uploaded again.
 */
const toDraft = ({ body, imagePaths, imageUrls }: PlantNote) => ({
  text: body ?? '',
  attachments: imagePaths.map((path, slot) => ({
    id: path,
    slot,
    uri: imageUrls?.[slot] ?? '',
    bucketRefPath: path,
    isUploading: false,
  })),
});

function useSaveNote({ _id, plantId }: PlantNote, { text, attachments }: NoteDraft) {
  const [updateNote, { isLoading }] = useUpdatePlantNoteMutation();
  const leaveAfterWait = useLeaveAfterWait();

  // Photos go out in the order of the attachments, and an empty text becomes `undefined`, so the
  // request has no `body` text at all.
  const save = async () => {
    // The mutation resolves with its error instead of rejecting, which is why the result is
    // examined and nothing is caught.
    const answer = await updateNote({
      noteId: _id,
      body: {
        plantId,
        imagePaths: attachments.map(({ bucketRefPath }) => bucketRefPath),
        body: text || undefined,
      },
    });
    // The change may have reached the server although its answer failed, so the notes are read
    // again. Nothing waits for that reading, and the message appears at once.
    if (hasFailed(answer)) {
      void readNotesAnew(plantId);
      return showFailure();
    }
    logEvent('note_edited', { plant_id: plantId });
    leaveAfterWait();
  };

  // While `isSaving` holds, the spinner stands in the place of Done, so a second press cannot send
  // the note twice.
  return { isSaving: isLoading, save };
}

/**
 * The font size follows the spread of `fontFace()` so that it wins over a size given there.
 * `textAlignVertical` keeps the text at the top on Android, and the zero outline removes the
 * browser's focus frame.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.surface.backgroundPrimary },
  text: {
    minHeight: normalizedSizes.size32,
    padding: normalizedSizesWidth.size3,
    textAlignVertical: 'top',
    ...fontFace(),
    fontSize: fonts.footnote.fontSize,
    color: colorTokens.foreground.highEmphasis,
    outlineWidth: 0,
  },
  photos: { gap: normalizedSizesWidth.size1, paddingHorizontal: normalizedSizesWidth.size3 },
  photo: {
    width: normalize(120),
    height: normalize(120),
    backgroundColor: colorTokens.surface.secondary,
  },
});
