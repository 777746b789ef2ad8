import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { ReminderSwitch } from './reminder-switch';

let isPermitted = true;
const onToggle = jest.fn();
const requestPermission = jest.fn(async () => isPermitted);
const onPermissionDenied = jest.fn();
const checkPermission = async () => isPermitted;

async function show(defaultValue: boolean) {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(
    <ReminderSwitch
      defaultValue={defaultValue}
      onToggle={onToggle}
      checkPermission={checkPermission}
      requestPermission={requestPermission}
      onPermissionDenied={onPermissionDenied}
    />,
  );
  await act(async () => {});
  /** Comes back from the system's settings. */
  return (permitted: boolean) => {
    isPermitted = permitted;
    return act(async () => listen.mock.lastCall?.[1]('active'));
  };
}

const press = () => act(async () => fireEvent.press(screen.getByRole('switch')));
const isOn = () => screen.getByRole('switch').props.accessibilityState.checked;

beforeEach(() => {
  jest.clearAllMocks();
  isPermitted = true;
});

it('goes off with the permission and on again with it', async () => {
  const comeBackWith = await show(true);
  expect(onToggle).not.toHaveBeenCalled();
  await comeBackWith(false);
  expect(isOn()).toBe(false);
  await comeBackWith(true);
  expect(isOn()).toBe(true);
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});

it('stays off when the user turned it off, whatever happens to the permission', async () => {
  const comeBackWith = await show(true);
  await press();
  await comeBackWith(false);
  await comeBackWith(true);
  expect(onToggle.mock.calls).toEqual([[false]]);
});

it('asks only for what is missing, and stays off when refused', async () => {
  await show(false);
  isPermitted = false;
  await press();
  expect(isOn()).toBe(false);
  expect(onPermissionDenied).toHaveBeenCalledTimes(1);
  expect(onToggle).not.toHaveBeenCalled();

  isPermitted = true;
  await press();
  expect(isOn()).toBe(true);
  expect(requestPermission).toHaveBeenCalledTimes(1);
});
