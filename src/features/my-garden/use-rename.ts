import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { isLongEnough } from '@/core/is-long-enough';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';

type Renaming = {
  currentName: string;
  /** Names that are in use, the current one included. */
  getNames: () => string[];
  takenMessage: string;
  save: (name: string) => Promise<{ data?: unknown; error?: unknown }>;
  onRenamed: (name: string) => void;
  /** What the error console hears of a failure. */
  failure: string;
};

/** A new name for a plant or a group. Gives what `InputSheet` needs, and `ask` to open it. */
export function useRename({ currentName, getNames, takenMessage, save, onRenamed, failure }: Renaming) {
  const sheetRef = useRef<SheetHandle>(null);
  const [name, setName] = useState('');
  const [error, setError] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);

  const change = (text: string) => {
    setName(text.trim());
    setError(undefined);
  };

  // A new name may differ from the present one by its capitals alone, but not from another's.
  const isTaken = () =>
    name === currentName ||
    getNames().some((other) => other !== currentName && other.toLowerCase() === name.toLowerCase());

  const submit = async () => {
    if (!name || isLoading) return;
    if (isTaken()) return setError(takenMessage);
    const isStillOpen = sheetRef.current?.watch();
    setIsLoading(true);
    const result = await save(name);
    if (isStillOpen?.()) setIsLoading(false);
    if (hasFailed(result)) {
      console.error(failure, result.error ?? result.data);
      return isStillOpen?.() ? setError(t('common:errors.somethingWentWrong')) : showFailure();
    }
    onRenamed(name);
    if (isStillOpen?.()) sheetRef.current?.hide();
  };

  return {
    ask() {
      change('');
      // The server may not have answered yet to the last name, which may be another plant's.
      setIsLoading(false);
      sheetRef.current?.show();
    },
    sheet: {
      sheetRef,
      error,
      isLoading,
      // A name that the server failed to save can be tried again.
      isValid: isLongEnough(name) && error !== takenMessage,
      onChangeText: change,
      onSubmit: () => void submit(),
      onDismiss: () => change(''),
    },
  };
}
