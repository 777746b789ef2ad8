import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { WaterCalculatorModalProvider } from '@/features/tools/water-calculator/modal-provider';
import { WaterCalculator } from '@/features/tools/water-calculator/water-calculator';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { PlantToolsSection } from './plant-tools-section';

const navigate = jest.spyOn(router, 'navigate').mockImplementation(() => {});
let store: ReturnType<typeof makeStore>;

beforeEach(() => {
  resetPhone();
  navigate.mockClear();
  store = makeStore();
  render(
    <Provider store={store}>
      <SheetHost>
        <WaterCalculatorModalProvider Calculator={WaterCalculator}>
          <PlantToolsSection />
        </WaterCalculatorModalProvider>
      </SheetHost>
    </Provider>,
  );
});

function configure(...tools: [name: string, order: number, isActive?: boolean][]) {
  const items = tools.map(([i18nTitleKey, order, isActive = true]) => ({
    i18nTitleKey,
    order,
    isActive,
    id: 1,
    icon: 'picture',
  }));
  const { values } = store.getState().remoteConfig;
  act(() => void store.dispatch(setRemoteConfig({ ...values, plantTools: { items } })));
}

it('shows every entry of the built-in list, though four of them are the same', () => {
  expect(screen.getAllByText('Ask Botanist')).toHaveLength(3);
  fireEvent.press(screen.getByText('Show More'));
  expect(screen.getAllByText('Ask Botanist')).toHaveLength(4);
});

it('keeps to the order of the configuration, without inactive tools and the light meter', () => {
  configure(
    ['waterMeter', 2],
    ['lightMeter', 0],
    ['plantFinder', 1, false],
    ['treeIdentifier', 1],
    ['askBotanist', 1],
  );
  expect(screen.getAllByText(/\w/).map(({ props }) => props.children)).toEqual([
    'Plant Tools',
    'Tree Identifier',
    'Ask Botanist',
    'Water Meter',
  ]);
});

it.each([
  ['diseaseIdentifier', 'Disease Identifier', 'disease', 'btn_diagnose'],
  ['weedIdentifier', 'Weed Identification', 'weed', 'btn_weed_identify'],
  ['toxicityIdentifier', 'Toxicity Identifier', 'toxicity', undefined],
  ['toString', 'toString', undefined, undefined], // a tool that only newer versions have
])('%s opens the camera for: %3$s', (name, title, openFor, event) => {
  configure([name, 0]);
  fireEvent.press(screen.getByText(title));
  expect(navigate.mock.calls).toEqual(
    openFor ? [[{ pathname: '/identification-camera', params: { openFor } }]] : [],
  );
  expect(recorded.filter(({ sink }) => sink === 'analytics').map(({ name }) => name)).toEqual(
    event ? [event] : [],
  );
});

it('begins to identify a plant by asking where its photo comes from', () => {
  fireEvent.press(screen.getByText('Plant Identifier'));
  expect(screen.getByText('Choose from Gallery')).toBeOnTheScreen();
});
