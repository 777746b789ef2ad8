import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { VerdletSDKService } from './verdlet-sdk-service';

const { getPrecheckFailure, identifyPlant } = VerdletSDKService;

beforeEach(() => {
  resetPhone();
  makeStore();
});

it('tells once in a run that there is no classifier', async () => {
  expect(await Promise.all([getPrecheckFailure('leaf.jpg'), getPrecheckFailure('leaf.jpg')])).toEqual([
    'sdk_unavailable',
    'sdk_unavailable',
  ]);
  expect(await getPrecheckFailure()).toBe('sdk_missing_image_uri');
  expect(recorded).toEqual([
    { sink: 'analytics', name: 'on_device_sdk_initialized', params: { status: 'unavailable' } },
  ]);
});

it('shows a plant without its pictures rather than not at all', async () => {
  phone.classifier = {
    isReady: async () => true,
    classifyImage: async () => ({ success: true, plant: { confidence: 0.9, cmsId: 8, modelClassId: 3 } }),
    getPlantDescription: async () => ({
      id: 8,
      name: 'Peace lily',
      botanicalName: 'Spathiphyllum',
      poisonousToHumans: false,
      poisonousToAnimals: true,
      data: [{ id: 1, title: 'Overview', description: 'Likes shade.' }],
      faq: [],
    }),
    getReferenceImages: () => Promise.reject('disk full'),
  };

  expect(await identifyPlant('leaf.jpg')).toMatchObject({
    success: true,
    identifiedPlant: { id: 8, locale: 'en', thumbnail: { url: '' }, images: [{ id: 8 }] },
    // The overview stays among the texts as well: the server's plants have it apart.
    sdkPlantDetail: { id: 8, images: [], overview: 'Likes shade.', info: [{ title: 'Overview' }] },
  });
  expect(recorded).toContainEqual({
    sink: 'crash',
    name: 'VerdletSDK.getReferenceImages',
    params: { message: 'disk full' },
  });
});
