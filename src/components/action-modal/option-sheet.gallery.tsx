/*
 * Demonstrates picking from a list of options and asking for one line of text. `Actions` and
 * `Rename` each keep a sheet handle in a ref, hand it to their sheet component and open it from a
 * button. The same `options` array feeds both the modal and the plain `rows` state, so a change to
 * it shows in both.
 */
import Trash from '@phosphor-icons/core/fill/trash-fill.svg';
import { useRef, useState } from 'react';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { InputSheet } from '../input-sheet/input-sheet';
import { type ActionOption, OptionButton } from '../option-button/option-button';
import type { SheetHandle } from '../sheet/sheet';
import { ActionModal } from './action-modal';

const TrashIcon = createIcon(Trash, { width: 20, height: 20, color: colorTokens.warning.default });

const ignorePress = () => {};
/**
 * One entry for each look of a row: plain, loading, disabled, and coloured with an icon. The
 * titles have to stay distinct, since `rows` uses them as keys.
 */
const options: ActionOption[] = [
  { title: 'Rename', onPress: ignorePress },
  { title: 'Move to another group', onPress: ignorePress, loading: true },
  { title: 'Share', onPress: ignorePress, disabled: true },
  { title: 'Delete', onPress: ignorePress, icon: <TrashIcon />, color: colorTokens.warning.default },
];

function Actions() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button title="Open the options" onPress={() => sheet.current?.show()} />
      <ActionModal sheetRef={sheet} title="Monstera" subtitle="Living room" options={options} />
    </>
  );
}

function Rename() {
  const sheet = useRef<SheetHandle>(null);
  // Starts on the one name that the `error` check below refuses, so an error is passed from the
  // first render. An emptied field has no error but turns `isValid` false.
  const [name, setName] = useState('Balcony');
  return (
    <>
      <Button variant="tertiaryButton" title="Ask for a name" onPress={() => sheet.current?.show()} />
      <InputSheet
        sheetRef={sheet}
        title="Rename group"
        placeholder="Name of the group"
        value={name}
        onChangeText={setName}
        error={name === 'Balcony' && 'This name is taken'}
        isValid={name !== ''}
        onSubmit={() => sheet.current?.hide()}
      />
    </>
  );
}

const gallery: Gallery = {
  title: 'Option sheet',
  states: {
    'the sheet': Actions,
    'one line of text': Rename,
    rows: () => options.map((option) => <OptionButton key={option.title} {...option} />),
  },
};

export default gallery;
