/*
 * Walks through the statistics page once, from a month without figures to the total with its
 * details opened.
 */
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import type { PlantStatistics as Period } from '../schemas';
import { PlantStatistics } from './plant-statistics';

/**
 * Watering makes up 3 of the 4 care actions that count, hence the 75% below. `caring: 5` stays out
 * of the total; with it, 3 of 9 would give 33%.
 */
const period = (identified: number, ...names: string[]): Period => ({
  reminderActivity: { watering: 3, misting: 1, fertilizing: 0, rotating: 0, cutting: 0, caring: 5 },
  identify: {
    plant: identified,
    disease: 0,
    recentPlants: names.map((plant_name) => ({
      activityDate: '2025-03-01T10:00:00Z',
      data: { plant_name, botanical_name: `${plant_name} botanica`, match_type: 'plant' },
    })),
  },
});

it('shows the figures of the chosen period, and more about those that have it', async () => {
  const none = period(0);
  // Only the total has figures, so 21 can appear only after the period has really changed.
  const summary = { last1Month: none, last3Months: none, last6Months: none, total: period(21, 'Fern') };
  answerWith({ '/my-garden/reminder/summary': { body: envelope(summary) } });
  const store = makeStore();
  renderRouter({
    index: () => (
      <Provider store={store}>
        <PlantStatistics />
      </Provider>
    ),
  });
  await screen.findByText('Plants identified');
  // The first month has no recent plants, so its section has nothing to open and must not be a
  // button.
  expect(screen.queryByRole('button', { name: /Plants identified/ })).toBeNull();

  fireEvent.press(screen.getByText('Total'));
  expect(screen.getByText('All time')).toBeOnTheScreen();
  expect(screen.getByText('21')).toBeOnTheScreen();
  // The name is there in the data but stays hidden until its section is pressed.
  expect(screen.queryByText('Fern')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Plants identified')));
  expect(screen.getByText('Fern')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('Total care done')));
  expect(screen.getByText('75%')).toBeOnTheScreen();
});
