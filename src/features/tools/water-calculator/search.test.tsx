import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { closeSheets } from '@/components/sheet/close-sheets';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { WaterCalculatorModalProvider } from './modal-provider';
import { Search } from './search';

/**
 * Layout reads this when it renders, so each case must fill it before renderRouter.
 */
let store: ReturnType<typeof makeStore>;

const Calculator = () => <Text>Calculator</Text>;
const Page = () => null;
const Layout = () => (
  <Provider store={store}>
    <WaterCalculatorModalProvider Calculator={Calculator}>
      <Stack />
    </WaterCalculatorModalProvider>
  </Provider>
);

afterEach(() => void jest.useRealTimers());

it.each([
  { way: 'Back leads', steps: [() => router.back()], opens: true },
  { way: 'its cross leads', steps: [() => fireEvent.press(screen.getByLabelText('Close'))], opens: true },
  {
    way: 'what was opened from it does not lead',
    steps: [() => router.push('/identification-camera'), () => router.dismissAll()],
    opens: false,
  },
  {
    way: 'a link does not lead',
    steps: [
      () => {
        // The sheets are closed before the pages are dismissed, since the search page has to learn
        // that it is called away while it is still mounted.
        closeSheets();
        router.dismissAll();
      },
    ],
    opens: false,
  },
])('$way back to the calculator', async ({ steps, opens }) => {
  resetPhone();
  store = makeStore();
  const routes = { index: Page, 'water-calculator-search': Search, 'identification-camera': Page };
  const { getPathname } = renderRouter({ _layout: Layout, ...routes }, { initialUrl: '/' });
  for (const step of [() => router.push('/water-calculator-search'), ...steps]) {
    // Checked before each step, the first push included, so a calculator that opens while the
    // search page is still there fails the test.
    expect(screen.queryByText('Calculator')).toBeNull();
    await act(async () => step());
  }
  expect(getPathname()).toBe('/');
  expect(screen.queryByText('Calculator') !== null).toBe(opens);
});
