import { reverseGeocodeAsync } from 'expo-location';
import { createMMKV } from 'react-native-mmkv';
import { reverseGeocode } from './location';

jest.mock('expo-location');
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => jest.requireActual('./testing/key-value-store').keyValueStore,
}));

const lisbon = { city: 'Lisbon', region: 'Lisboa', country: 'Portugal' };
const found = [lisbon] as Awaited<ReturnType<typeof reverseGeocodeAsync>>;
const search = jest.mocked(reverseGeocodeAsync);
const ask = (latitude: number) => reverseGeocode({ latitude, longitude: -9.13942 });

it('looks for the address of a square kilometre until there is one, and never again', async () => {
  search.mockRejectedValueOnce(new Error('No line')).mockResolvedValueOnce([]).mockResolvedValue(found);
  await expect(ask(38.72231)).rejects.toThrow('No line');
  expect(await ask(38.72231)).toBeNull();
  expect(await Promise.all([ask(38.72231), ask(38.72149)])).toEqual([lisbon, lisbon]);
  expect(await ask(38.72405)).toEqual(lisbon);
  expect(search).toHaveBeenCalledTimes(3);
  await ask(38.76);
  expect(search).toHaveBeenCalledTimes(4);
});

it('finds the address on a phone that has no room to keep it', async () => {
  jest.spyOn(createMMKV(), 'set').mockImplementation(() => {
    throw new Error('Failed to set value');
  });
  jest.spyOn(console, 'log').mockImplementation();
  search.mockResolvedValue(found);
  expect(await ask(41.15)).toEqual(lisbon);
});
