import { requestReview } from 'expo-store-review';
import { AppState } from 'react-native';
import { requestStoreReview } from './store-review';

jest.mock('expo-store-review');

it('is done with a prompt that was left by the home key when the user returns', async () => {
  const onChange = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(requestReview).mockReturnValue(new Promise(() => {}));
  const isDone = jest.fn();
  const request = requestStoreReview().then(isDone);
  const [, tell] = onChange.mock.calls[0]!;
  tell('background');
  await new Promise(setImmediate);
  expect(isDone).not.toHaveBeenCalled();
  tell('active');
  await request;
});
