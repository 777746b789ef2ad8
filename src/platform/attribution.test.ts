/*
 * Emits a failure and then a success as the native side would, and expects the listener to hear of
 * the success alone.
 */
import { DeviceEventEmitter } from 'react-native';
import { onInstallConversion } from './attribution';

it('reports where an installation came from, however often the service failed to find out before', () => {
  const listener = jest.fn();
  onInstallConversion(listener);
  for (const answer of [
    { status: 'failure', data: 'No connection' },
    { status: 'success', data: { campaign: 'spring' } },
  ]) {
    // The answer travels as JSON text.
    DeviceEventEmitter.emit('onInstallConversionDataLoaded', JSON.stringify(answer));
  }
  expect(listener.mock.calls).toEqual([[{ campaign: 'spring' }]]);
});
