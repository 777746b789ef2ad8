/*
 * Plays a start into new screens while JavaScript runs on: the hook replaces the runnable 'main',
 * and running that has to wait for 'active' before it reloads.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppRegistry, AppState } from 'react-native';
import * as reloading from '@/platform/reload';
import { useFreshStart } from './use-fresh-start';

it('starts anew in new screens, and not before they are there', async () => {
  const reload = jest.spyOn(reloading, 'reloadApp');
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';

  renderHook(useFreshStart);
  AppRegistry.runApplication('main', { rootTag: 11 });
  expect(reload).not.toHaveBeenCalled();

  // Calls the handler of the first subscription, as the phone would on return.
  await act(async () => listen.mock.calls[0]![1]('active'));
  expect(reload).toHaveBeenCalledTimes(1);
});
