/*
 * Shows the making of a group as two steps in one sheet: an introduction, then a field for the
 * name. The state and the request live in useCreateGroup; the steps only draw what they are given
 * and call back. isNaming decides which of them is mounted. The sheet is pushed onto the stack, so
 * one that it was opened from stays open beneath it.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Button, Sheet, type SheetHandle, Text, TextInput, useKeyboardHeight, View } from '@/components';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { useCreateGroup } from './use-create-group';

/** Makes a new group of the garden. */
export function CreateGroupModal({ sheetRef }: { sheetRef: RefObject<SheetHandle | null> }) {
  // The hook is called here and not in a step, so the name and its error don't depend on which
  // step is mounted. A press on close runs reset, which leads back to the introduction with an
  // empty name.
  const { reset, isNaming, ...group } = useCreateGroup(sheetRef);
  const keyboardHeight = useKeyboardHeight();

  // Position 0 is the sheet's first resting place, so the event marks an opening; other positions
  // are passed over.
  const land = (position: number) => {
    if (position === 0) logEvent('lnd_garden_group_tutorial');
  };

  return (
    <Sheet
      ref={sheetRef}
      isModal
      showHandle={false}
      stackBehavior="push"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      onChange={land}
      onClosePress={reset}
    >
      {isNaming ? <NameStep {...group} keyboardHeight={keyboardHeight} /> : <Introduction {...group} />}
    </Sheet>
  );
}

/**
 * Derived from the hook, so the props of both steps follow when its result changes, and a renamed
 * member fails to compile here.
 */
type Group = ReturnType<typeof useCreateGroup>;

/**
 * Takes goToName alone. The modal spreads the whole group into it, and what isn't picked here goes
 * unused.
 */
const Introduction = ({ goToName }: Pick<Group, 'goToName'>) => (
  <View space={normalizedSizes.size5}>
    <View centerX space={normalizedSizes.size2} pt={normalizedSizes.size10}>
      <Text role="heading" variant="headline" weight="bold" center>
        {t('myGarden:createGroup.title')}
      </Text>
      <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
        {t('myGarden:createGroup.description')}
      </Text>
    </View>
    <Animation source={animationAssets.createGroup} style={styles.animation} />
    <Button title={t('common:continue')} onPress={goToName} />
  </View>
);

/**
 * Leaves out what the modal and the introduction use themselves. The keyboard's height is added
 * because the modal reads it.
 */
type NameStepProps = Omit<Group, 'reset' | 'isNaming' | 'goToName'> & { keyboardHeight: number };

/**
 * The padding at the bottom equals the keyboard's height, which keeps the button above the keys.
 * The field takes at most 20 characters, outer blanks included, since the text is kept as typed.
 * An error shows on the field and also widens the margin above it.
 */
const NameStep = ({
  field,
  name,
  error,
  isCreating,
  canCreate,
  changeName,
  create,
  keyboardHeight,
}: NameStepProps) => (
  <View pb={keyboardHeight}>
    <Text role="heading" weight="bold" style={styles.label}>
      {t('myGarden:createGroup.inputTitle')}
    </Text>
    <View row style={[styles.field, !!error && styles.fieldWithMessage]}>
      <TextInput
        ref={field}
        value={name}
        placeholder={t('myGarden:createGroup.inputPlaceholder')}
        maxLength={20}
        autoCapitalize="words"
        returnKeyType="done"
        enablesReturnKeyAutomatically
        allowFontScaling={false}
        isBottomSheetInput
        autoFocus
        error={error}
        onChangeText={changeName}
      />
    </View>
    <Button
      title={t('common:continue')}
      loading={isCreating}
      disabled={!canCreate}
      onPress={() => void create()}
    />
  </View>
);

const styles = StyleSheet.create({
  animation: { width: normalize(280), aspectRatio: 1, alignSelf: 'center' },
  // Leaves room for the sheet's own close button.
  label: { marginBottom: normalizedSizes.size3, marginRight: normalizedSizes.size12 },
  field: { marginBottom: normalizedSizes.size4 },
  // The message floats above the field, where it would lie under the close button.
  fieldWithMessage: { marginTop: normalizedSizes.size10 },
});
