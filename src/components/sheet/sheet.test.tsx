/*
 * Checks the sheet through what a user sees and what its owner is told. Callbacks write their
 * names into one shared list, so a test can compare not only which of them ran but also in which
 * order. The modal cases need `SheetHost` around them, because a modal sheet draws nothing where
 * it stands.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useLayoutEffect } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { Text } from '../text/text';
import { CoverablePages } from './coverable-pages';
import { Sheet, type SheetHandle, type SheetProps } from './sheet';
import { SheetHost } from './sheet-host';

const sheet = createRef<SheetHandle>();
const events: string[] = [];
/**
 * Returns the callback and writes nothing yet, so it can be used in the table of cases long before
 * a sheet exists.
 */
const record = (event: string) => () => events.push(event);

const show = () => act(() => sheet.current?.show());
const hide = () => act(() => sheet.current?.hide());
const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
/**
 * The lookup throws when the label is missing, so a button that was not drawn fails the test by
 * itself.
 */
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

function draw(props: SheetProps) {
  // Emptied in place: the recording callbacks hold on to this very array.
  events.length = 0;
  render(
    <SheetHost>
      <Sheet ref={sheet} onClosePress={record('close pressed')} onDismiss={record('dismissed')} {...props}>
        <Text>Hello</Text>
      </Sheet>
    </SheetHost>,
  );
}

it.each<{ what: string; props?: SheetProps; close: () => void; told: string[]; stays?: boolean }>([
  { what: 'its close button', close: () => press('Close'), told: ['close pressed', 'dismissed'] },
  { what: 'its owner', close: hide, told: ['close pressed', 'dismissed'] },
  { what: 'the back button, like a press beside it', close: goBack, told: ['dismissed'] },
  {
    what: 'no back button when it has no way out',
    props: { showClose: false, closeOnBackdropPress: false },
    close: goBack,
    told: [],
    stays: true,
  },
  { what: 'the backdrop', close: () => press('Bottom sheet backdrop'), told: ['dismissed'] },
  {
    what: 'the backdrop, which its owner watches',
    props: { onBackdropPress: record('backdrop pressed') },
    // With `onBackdropPress` given, the press is told first and the closing then goes through
    // `onClosePress`; the case without it hears only of the dismissal.
    close: () => press('Bottom sheet backdrop'),
    told: ['backdrop pressed', 'close pressed', 'dismissed'],
  },
  {
    what: 'no backdrop that is told not to',
    props: { closeOnBackdropPress: false },
    close: () => press('Bottom sheet backdrop'),
    told: [],
    stays: true,
  },
])('a modal sheet is closed by $what', ({ props, close, told, stays = false }) => {
  draw({ isModal: true, ...props });
  // A modal sheet enters the host only once shown.
  expect(screen.queryByText('Hello')).toBeNull();
  show();
  expect(screen.getByText('Hello')).toBeTruthy();

  close();
  expect(events).toEqual(told);
  expect(screen.queryByText('Hello') !== null).toBe(stays);

  // A closed sheet must be able to come back; for the cases where it stays, this calls `show` on
  // one that is already open.
  show();
  expect(screen.getByText('Hello')).toBeTruthy();
});

it('an inline sheet is open from the start and opens again', () => {
  draw({});
  expect(screen.getByText('Hello')).toBeTruthy();
  hide();
  expect(screen.queryByText('Hello')).toBeNull();
  show();
  expect(screen.getByText('Hello')).toBeTruthy();
});

/**
 * Stands for a field that asks for the keyboard on mounting: a layout effect is the earliest it
 * could do so.
 */
function Field() {
  useLayoutEffect(() => void events.push('field drawn'), []);
  return null;
}

it('puts the keyboard away for each sheet that comes, before its own field can ask for it', () => {
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(record('keyboard put away'));
  const upper = createRef<SheetHandle>();
  events.length = 0;
  render(
    <SheetHost>
      <CoverablePages>
        <Sheet ref={sheet} isModal>
          <Field />
        </Sheet>
        <Sheet ref={upper} isModal>
          <Field />
        </Sheet>
      </CoverablePages>
    </SheetHost>,
  );
  // Closed sheets cover nothing, so drawing the pages leaves the keyboard alone.
  expect(events).toEqual([]);
  show();
  expect(events).toEqual(['keyboard put away', 'field drawn']);
  act(() => upper.current?.show());
  // Skips the first sheet's two entries. The second sheet becomes the uppermost, which puts the
  // keyboard away again, while the first field stays mounted and adds nothing.
  expect(events.slice(2)).toEqual(['keyboard put away', 'field drawn']);
});
