/*
 * Holds the state of making a group and carries it out. goToName leads to the field, changeName
 * takes the text, and create compares it with the existing groups before sending it. An error
 * belongs to the text that was tried, so typing clears it. The answer may arrive after the sheet
 * has been closed, so success and failure are each handled for an open and for a closed sheet.
 */
import { type RefObject, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { isLongEnough } from '@/core/is-long-enough';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { useCreateGardenGroupMutation } from '../endpoints';

/** The keyboard moves the sheet, which takes a moment. */
const KEYBOARD_DELAY = 100;

/** Two steps: what groups are good for, then the name of the new one. */
export function useCreateGroup(sheetRef: RefObject<SheetHandle | null>) {
  const [isNaming, setIsNaming] = useState(false);
  const [name, setName] = useState('');
  const [error, setError] = useState<string>();
  const [createGroup] = useCreateGardenGroupMutation();
  const [isCreating, setIsCreating] = useState(false);
  const runOnce = useOneAtATime();
  const field = useRef<TextInput>(null);
  // Both the text shown and the mark of this case: isTaken compares the error with it, so the two
  // must come from the same key.
  const takenMessage = t('myGarden:createGroup.errors.alreadyExists');
  // A name that the server failed to save can be tried again.
  const isTaken = error === takenMessage;

  const reset = () => {
    Keyboard.dismiss();
    setIsNaming(false);
    setName('');
    setError(undefined);
  };

  const goToName = () => {
    logEvent('btn_garden_group_tutorial');
    setIsNaming(true);
  };

  const create = async () => {
    logEvent('btn_garden_group_create');
    field.current?.blur();
    await delay(KEYBOARD_DELAY);
    if (isTaken) return;
    const wanted = name.trim().toLowerCase();
    // Read from the store at this moment, since the values of the last render would miss a group
    // that arrived during the delay. "kitchen " is compared as "kitchen" and meets Kitchen.
    if (getState().myGarden.gardenGroups.some((group) => group.name.toLowerCase() === wanted)) {
      return setError(takenMessage);
    }
    // Asked for before the request, so that the answer can be handled by what became of the sheet
    // meanwhile. Without a sheet it is undefined, which counts as closed.
    const isStillOpen = sheetRef.current?.watch();
    const result = await createGroup({ name });
    if (hasFailed(result)) {
      console.error('Failed to create garden group:', result.error ?? result.data);
      // The field can show the message only while the sheet is open; otherwise showFailure has to
      // tell.
      return isStillOpen?.() ? setError(t('common:errors.somethingWentWrong')) : showFailure();
    }
    showToast({ message: t('myGarden:createGroup.success', { groupName: `"${name}"` }) });
    if (isStillOpen?.()) sheetRef.current?.hide();
    // The next opening is for another group. What has been typed since stays.
    else setName((typed) => (typed === name ? '' : typed));
  };

  const createOnce = () =>
    runOnce(() => {
      // Set inside runOnce, so a call that isn't let through leaves it alone. The finally also
      // clears it when create ends early over a taken name.
      setIsCreating(true);
      return create().finally(() => setIsCreating(false));
    });

  return {
    field,
    isNaming,
    name,
    error,
    isCreating,
    canCreate: isLongEnough(name.trim()) && !isTaken,
    reset,
    goToName,
    changeName(text: string) {
      setName(text);
      setError(undefined);
    },
    create: createOnce,
  };
}
