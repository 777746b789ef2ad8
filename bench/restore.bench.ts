import { persistStore } from 'redux-persist';
import type { GardenPlant } from '@/features/my-garden/schemas';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import type { PlantRemindersWithPeriod } from '@/features/reminders/schemas';
import { setIsVacationModeEnabled, setReminders } from '@/features/reminders/slice';
import { keyValueStore } from '@/platform/key-value-store';
import { makeStore } from '@/store/make-store';

const PLANTS = 1000;
const ENTRY = 'persist:root';
const ROUNDS = 15;

const date = '2025-03-05T14:07:09.123Z';

function makeRendition(name: string) {
  const url = `https://pictures.verdlet.app/${name}.webp`;
  return {
    ext: '.webp',
    url,
    hash: name,
    mime: 'image/webp',
    name,
    path: null,
    size: 20,
    width: 500,
    height: 500,
  };
}

const makePlant = (number: number): GardenPlant => ({
  _id: `garden-plant-${number}`,
  name: `Plant ${number}`,
  strapiKey: String(number),
  cmsName: `Plant ${number}`,
  botanicalName: 'Monstera deliciosa',
  thumbnail: {
    ...makeRendition(`plant-${number}`),
    id: number,
    alternativeText: null,
    caption: null,
    previewUrl: null,
    provider: 'local',
    provider_metadata: null,
    createdAt: date,
    updatedAt: date,
    formats: { small: makeRendition('small'), thumbnail: makeRendition('thumbnail') },
  },
  userId: 'user',
  groupId: '0',
  status: 1,
  createdAt: date,
  updatedAt: date,
});

const makeReminders = (number: number): PlantRemindersWithPeriod => ({
  plantId: `garden-plant-${number}`,
  reminders: (['watering', 'misting', 'fertilizing'] as const).map((reminderType) => ({
    _id: `${reminderType}-${number}`,
    userId: 'user',
    plantId: `garden-plant-${number}`,
    reminderType,
    repeatInterval: { interval: 3, intervalType: 'days' },
    repeatTime: { hours: 9, minutes: 30, period: 'AM' },
    autoRemindersEnabled: true,
    status: 1,
    createdAt: date,
  })),
});

const median = (times: number[]) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 2)]!;
const inMilliseconds = (times: number[]) => `${median(times).toFixed(1)} ms`;

type Started = { store: ReturnType<typeof makeStore>; persistor: ReturnType<typeof persistStore> };

const start = () =>
  new Promise<Started>((ready) => {
    const store = makeStore();
    const persistor = persistStore(store, null, () => ready({ store, persistor }));
  });

export default {
  name: 'A garden of 1,000 plants with 3,000 reminders',
  async run() {
    const numbers = Array.from({ length: PLANTS }, (_, number) => number);
    const first = await start();
    first.store.dispatch(setAllGardenPlants(numbers.map(makePlant)));
    first.store.dispatch(setReminders(numbers.map(makeReminders)));
    await first.persistor.flush();
    first.persistor.pause();

    const restoring: number[] = [];
    const writing: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const began = performance.now();
      const { store, persistor } = await start();
      restoring.push(performance.now() - began);
      if (store.getState().myGarden.allGardenPlants.length !== PLANTS) throw new Error('Plants were lost');

      await persistor.flush();
      const changed = performance.now();
      store.dispatch(setIsVacationModeEnabled(round % 2 === 0));
      await persistor.flush();
      writing.push(performance.now() - changed);
      persistor.pause();
    }
    return {
      restoring: inMilliseconds(restoring),
      'writing one change': inMilliseconds(writing),
      stored: `${(keyValueStore.getString(ENTRY)!.length / 1e6).toFixed(1)} MB`,
    };
  },
};
