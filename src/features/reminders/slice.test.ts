import {
  remindersReducer,
  removeEvents,
  resetReminders,
  setCalendarSyncEnabled,
  setEvents,
  setReminderTaskPlant,
  setReminderType,
} from './slice';

type State = ReturnType<typeof remindersReducer>;
const initial = remindersReducer(undefined, { type: 'start' });
const run = (actions: Parameters<typeof remindersReducer>[1][], state: State = initial) =>
  actions.reduce(remindersReducer, state);

const watering = { plantId: 'fern', reminderType: 'watering' } as const;
const misting = { plantId: 'fern', reminderType: 'misting' } as const;
const events = [setEvents({ ...watering, eventId: 'old' }), setEvents({ ...watering, eventId: 'new' })];

it('keeps one calendar event for each care of a plant', () => {
  expect(run(events).calendarEvents).toEqual({ fern: { watering: 'new' } });
  expect(run([...events, removeEvents(misting)]).calendarEvents).toEqual({ fern: { watering: 'new' } });
  expect(run([...events, removeEvents(watering)]).calendarEvents).toEqual({});
});

it('copes with a state stored before there were calendar events', () => {
  const { calendarEvents, ...older } = initial;
  expect(run([removeEvents(watering)], older).calendarEvents).toEqual({});
  expect(run(events, older).calendarEvents).toEqual({ fern: { watering: 'new' } });
});

it('clears the draft and nothing else', () => {
  const state = run([
    ...events,
    setCalendarSyncEnabled(true),
    setReminderTaskPlant({ id: 'fern' }),
    setReminderType('watering'),
  ]);
  expect(state.selectedPlantForTask).toEqual({ id: 'fern', name: '', imageUrl: '' });
  expect(run([resetReminders()], state)).toEqual({ ...run(events), isCalendarSyncEnabled: true });
});
