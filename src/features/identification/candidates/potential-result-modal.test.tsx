/*
 * Runs the candidates sheet in a small router with a real store and checks what a person would
 * notice. The first table follows a press on a candidate to its detail route, the second follows
 * ticked reasons to the analytics event. The last test closes the reasons sheet and opens it
 * again. Each of them starts from open, which resets the phone and builds a new store, so nothing
 * carries over.
 */
import { Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { useEffect, useRef } from 'react';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import type { IdentificationType } from '../constants';
import type { IdentificationResult } from '../schemas';
import { setIdentificationResult, setIdentificationType } from '../slice';
import { PotentialResultModal, type PotentialResultModalHandle } from './potential-result-modal';

/**
 * Opens the sheet on mount, whereas the real camera waits until there is more than one result.
 */
function Camera() {
  const candidates = useRef<PotentialResultModalHandle>(null);
  useEffect(() => candidates.current?.open(), []);
  return <PotentialResultModal ref={candidates} />;
}

/**
 * The store is filled before the first render, because the list copies the results when it mounts
 * and would miss later ones. The cast lets the tests give just the fields that the sheet reads.
 */
function open(type: IdentificationType, results: object[]) {
  resetPhone();
  const store = makeStore();
  store.dispatch(setIdentificationType(type));
  store.dispatch(setIdentificationResult(results as IdentificationResult[]));
  return renderRouter(
    {
      // The sheet host lies inside the provider, so that what it draws can read the store.
      _layout: () => (
        <Provider store={store}>
          <SheetHost>
            <Stack />
          </SheetHost>
        </Provider>
      ),
      'identification-camera': Camera,
      '[detail]': () => null,
    },
    { initialUrl: '/identification-camera' },
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const rose = { id: 1, name: 'Rose', botanicalName: 'Rosa', thumbnail: { url: 'rose.webp' } };
/**
 * Has no botanical name, which takes the card through its branch without a scientific name.
 */
const rust = { id: 2, name: 'Rust', thumbnail: { url: 'rust.webp' } };
const morel = { id: 3, name: 'Morel', botanicalName: 'Morchella', thumbnail: { url: '' } };

it.each([
  { type: 'plant', candidate: rose, opens: '/plant-detail?id=1&referrer=identification' },
  {
    type: 'disease',
    candidate: rust,
    opens: '/disease-detail?id=2&referrer=identification&showWarningCard=true',
  },
  { type: 'mushroom', candidate: morel, opens: '/mushroom-detail?id=3&referrer=identification' },
] as const)('a $type candidate opens $opens', async ({ type, candidate, opens }) => {
  // The second candidate makes the count 2, and its id 9 keeps the list keys apart, since the
  // first may be the rose itself.
  const app = open(type, [candidate, { ...rose, id: 9, name: 'Another' }]);
  expect(screen.getByText('The 2 closest plants are listed')).toBeTruthy();
  fireEvent.press(screen.getByText(candidate.name));
  // Lets pending promises and state updates settle before the route is read.
  await act(async () => {});
  expect(app.getPathnameWithParams()).toBe(opens);
  expect(screen.queryByText('Potential Results')).toBeNull();
});

// The ticks are places in the list of checkboxes, pressed in turn. Pressing 0 twice ticks and
// unticks it, which leaves Submit disabled and sends nothing. Pressing 4, 1, 3 and 1 again leaves
// 4 and 3, in that order.
it.each([
  { ticks: [], ids: undefined },
  { ticks: [0, 0], ids: undefined },
  { ticks: [2, 0], ids: '["2","0"]' },
  { ticks: [4, 1, 3, 1], ids: '["4","3"]' },
])('feedback with the reasons $ticks pressed sends $ids', ({ ticks, ids }) => {
  open('plant', [rose, morel]);
  press('Dislike');
  for (const tick of ticks) fireEvent.press(screen.getAllByRole('checkbox')[tick]!);
  press('Submit');

  const sent = recorded.filter(({ name }) => name === 'btn_potential_feedback_submit');
  // Comparing the whole list also proves that the event went out no more than once.
  expect(sent.map(({ params }) => params?.ids)).toEqual(ids ? [ids] : []);
  // Whoever has answered is not asked again; for the others the question waits beneath the open sheet.
  const question = screen.queryByText('Are you happy with the results?', { includeHiddenElements: true });
  expect(question === null).toBe(ids !== undefined);
});

it('reasons are forgotten with their sheet', () => {
  open('plant', [rose, morel]);
  press('Dislike');
  fireEvent.press(screen.getAllByRole('checkbox')[0]!);
  // The last backdrop is that of the reasons sheet, which was opened over the candidates.
  fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop').at(-1)!);
  press('Dislike');
  // The second opening mounts a new list of reasons, so neither the tick nor the enabled button
  // survives.
  expect(screen.getAllByRole('checkbox')[0]).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
});
