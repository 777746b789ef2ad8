import { AccessibilityInfo, AppState } from 'react-native';
import { announce } from './screen-reader';

it('says what came meanwhile when its user returns', async () => {
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  const announcement = announce('Rosemary');
  expect(AccessibilityInfo.announceForAccessibility).not.toHaveBeenCalled();
  listen.mock.calls[0]![1]('active');
  await announcement;
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Rosemary');
});
