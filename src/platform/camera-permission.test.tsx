/*
 * Checks that two users of the camera permission see one shared state: both get the answer to a
 * request made outside them, and both get what is read anew when the application becomes active.
 * The access module is mocked, so each step first sets what the system would answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { askCameraAccess, readCameraAccess } from './camera-access';
import { requestCameraPermission, useCameraPermission } from './camera-permission';

jest.mock('./camera-access');
const read = jest.mocked(readCameraAccess);
const ask = jest.mocked(askCameraAccess);

it('tells every user of the permission what one of them, or the system settings, changed', async () => {
  const onChange = jest.spyOn(AppState, 'addEventListener');
  read.mockResolvedValue({ granted: false, canAskAgain: true });
  ask.mockResolvedValue({ granted: true, canAskAgain: true });
  const panel = renderHook(useCameraPermission);
  const view = renderHook(useCameraPermission);
  // Null until the first read resolves, which the empty `act` below allows.
  expect(view.result.current).toBeNull();
  await act(async () => {});
  expect(view.result.current?.granted).toBe(false);

  await act(requestCameraPermission);
  expect([panel.result.current?.granted, view.result.current?.granted]).toEqual([true, true]);

  read.mockResolvedValue({ granted: false, canAskAgain: false });
  // Plays the first registered handler alone; its single refresh has to reach both hooks.
  await act(async () => onChange.mock.calls[0]?.[1]('active'));
  expect([panel.result.current?.canAskAgain, view.result.current?.canAskAgain]).toEqual([false, false]);
});
