import { type Href, router } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { NoIdentificationResult } from './no-identification-result';
import { NoResultPage } from './no-result-page';

const blank = () => null;
let app: ReturnType<typeof renderRouter>;

async function open(address: string, before?: string) {
  app = renderRouter(
    {
      'no-result': NoResultPage,
      'no-identification-result': NoIdentificationResult,
      'identification-camera': blank,
      search: blank,
      '(tabs)/home': blank,
    },
    { initialUrl: before ?? address },
  );
  if (before) await act(async () => router.push(address as Href));
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => {});
  return app.getPathnameWithParams();
}

it.each([
  { given: 'submitButtonRouteName=/identification-camera', leadsTo: '/identification-camera' },
  { given: 'submitButtonRouteName=back', before: '/search', leadsTo: '/search' },
  { given: 'submitButtonRouteName=back', leadsTo: '/home' },
  { given: 'submitButtonRouteName=back&closeRoute=/search', leadsTo: '/search' },
  {
    given: 'submitButtonRouteName=back&referrer=disease-identifier',
    before: '/search',
    leadsTo: '/identification-camera?openFor=disease',
  },
  { given: 'submitButtonRouteName=https%3A%2F%2Fexample.com', leadsTo: '/home' },
  { given: 'submitButtonRouteName=%2F%2Fexample.com&closeRoute=%2F%2Fexample.com', leadsTo: '/home' },
])(
  'the button of a page with $given (before: $before) leads to $leadsTo',
  async ({ given, before, leadsTo }) => {
    await open(`/no-result?buttonTitle=Go&${given}`, before);
    expect(await press('Go')).toBe(leadsTo);
  },
);

it.each([
  {
    kind: 'disease',
    title: 'We couldn’t find any diseases',
    leadsTo: '/identification-camera?openFor=disease',
  },
  { kind: 'tree', title: 'No Identification Results', leadsTo: '/identification-camera?openFor=tree' },
  { kind: 'defaultSubtitle', title: 'No Identification Results', leadsTo: '/home' },
])('nothing found for "$kind": "$title", then $leadsTo', async ({ kind, title, leadsTo }) => {
  await open(`/no-identification-result?identificationType=${kind}`);
  expect(screen.getByText(title)).toBeTruthy();
  expect(await press('Identify Again')).toBe(leadsTo);
});
