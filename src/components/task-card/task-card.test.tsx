import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TaskCard } from './task-card';

const complete = { name: 'Water: Complete' };

test('a tick shows at once, is no press on the card, and goes when the caller says so', () => {
  const onCardPress = jest.fn();
  const onCheckPress = jest.fn();
  const card = (checked: boolean) => (
    <TaskCard
      care="watering"
      type="selectable"
      nextTaskDate="2025-03-09T09:00:00"
      checked={checked}
      onCardPress={onCardPress}
      onCheckPress={onCheckPress}
    />
  );
  const { rerender } = render(card(false));

  fireEvent.press(screen.getByRole('button', complete));
  expect(onCheckPress).toHaveBeenCalledTimes(1);
  expect(onCardPress).not.toHaveBeenCalled();
  expect(screen.getByText('Today Completed')).toBeTruthy();
  expect(screen.getByText('Next Task: 9 Mar')).toBeTruthy();
  expect(screen.getByLabelText('Water, Next Task: 9 Mar')).toBeTruthy();

  rerender(card(true));
  rerender(card(false));
  expect(screen.queryByText('Today Completed')).toBeNull();
});

test.each([
  { what: 'is taken back', isDoneByThen: false },
  { what: 'stays when the task is known as done by then', isDoneByThen: true },
])('a tick that fails $what', async ({ isDoneByThen }) => {
  let fail = () => {};
  const answer = new Promise<boolean>((resolve) => {
    fail = () => resolve(false);
  });
  const card = (checked: boolean) => (
    <TaskCard care="watering" type="selectable" checked={checked} onCheckPress={() => answer} />
  );
  const { rerender } = render(card(false));
  fireEvent.press(screen.getByRole('button', complete));
  rerender(card(isDoneByThen));
  expect(screen.getByText('Today Completed')).toBeTruthy();
  await act(async () => fail());
  expect(screen.queryAllByText('Today Completed')).toHaveLength(isDoneByThen ? 1 : 0);
});

test('a loading card takes no press', () => {
  const press = jest.fn();
  render(<TaskCard care="watering" type="selectable" isLoading onCardPress={press} onCheckPress={press} />);
  fireEvent.press(screen.getByRole('button', complete));
  fireEvent.press(screen.getByText('Water'));
  expect(press).not.toHaveBeenCalled();
});

test.each([
  { title: 'to be done', checked: false, lines: ['Water', 'Select', 'in 3 days', 'Every week'] },
  {
    title: 'done on an earlier day',
    checked: true,
    completedAt: '2025-02-28T12:00:00',
    lines: ['Water', 'Select', 'Every week'],
  },
  {
    title: 'done, next date unknown',
    checked: true,
    lines: ['Water', 'Select', 'Every week', 'Today Completed'],
  },
])('the lines of a task $title', ({ lines, ...tick }) => {
  jest.useFakeTimers({ now: new Date('2025-03-01T12:00:00') });
  render(
    <TaskCard
      care="watering"
      subtitle="Select"
      estimatedNextTaskDate="2025-03-04T12:00:00"
      repeatCycleText="Every week"
      nextTaskDate={null}
      {...tick}
    />,
  );
  expect(screen.getAllByText(/./).map(({ children }) => children.join(''))).toEqual(lines);
  jest.useRealTimers();
});
