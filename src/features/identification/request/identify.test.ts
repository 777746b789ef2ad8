import { dispatch, getState } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import type { Classifier } from '@/platform/classifier';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { IdentificationType } from '../constants';
import { identificationAPI } from '../endpoints';
import { incrementOfflineIdentificationCount, setIsQuickIdentify } from '../slice';
import type { IdentificationRequest } from './run';

const monstera = {
  id: 7,
  name: 'Swiss cheese plant',
  botanicalName: 'Monstera deliciosa',
  createdAt: '',
  updatedAt: '',
  publishedAt: '',
  poisonousToHumans: true,
  poisonousToAnimals: true,
  featured: null,
  locale: 'en',
  thumbnail: { url: '' },
  images: [],
};

const credits = (balances: Record<string, number>) => ({
  body: envelope({
    credits: Object.entries(balances).map(([creditType, balance]) => ({
      creditType,
      balance,
      lastBalanceRefillDate: '',
    })),
  }),
});
const enough = credits({ IDENTIFY: 3, WEED_IDENTIFY: 3, DISEASE_IDENTIFY: 3, MUSHROOM_IDENTIFY: 3 });

const classifier = (answers: Partial<Classifier> = {}): Classifier => ({
  isReady: async () => true,
  classifyImage: async () => ({ success: true, plant: { confidence: 0.9, cmsId: 8, modelClassId: 3 } }),
  getPlantDescription: async () => ({
    id: 8,
    name: 'Peace lily',
    botanicalName: 'Spathiphyllum',
    poisonousToHumans: false,
    poisonousToAnimals: true,
    data: [],
    faq: [],
  }),
  getReferenceImages: async () => ['file:///lily.jpg'],
  ...answers,
});

const photo = (name: string) => ({
  originalPhotoURL: `file:///${name}`,
  rescaledPhotoURL: `file:///${name}`,
});

async function identify(request: Partial<IdentificationRequest> = {}) {
  const answer = await dispatch(
    identificationAPI.endpoints.postIdentification.initiate({
      images: [photo('leaf.jpg')],
      type: IdentificationType.PLANT,
      identityProvider: 1,
      ...request,
    }),
  );
  return { results: answer.data?.data, code: (answer.error as { data?: unknown } | undefined)?.data };
}

const eventParams = (name: string) => recorded.find((event) => event.name === name)?.params;
const setOnline = (isConnected: boolean | null) => Object.assign(phone.connection, { isConnected });

beforeEach(() => {
  resetPhone();
  makeStore();
  jest.spyOn(console, 'error').mockImplementation();
});

describe('a plant goes to', () => {
  const failing = async () => {
    throw new Error('no memory');
  };

  it.each([
    { by: 'server', when: 'online', provider: 1, classifier: classifier() },
    {
      by: 'classifier',
      when: 'online, where the classifier is preferred',
      provider: 2,
      classifier: classifier(),
    },
    { by: 'classifier', when: 'offline', provider: 1, online: false, classifier: classifier() },
    {
      by: 'server',
      when: 'not yet known whether online',
      provider: 1,
      online: null,
      classifier: classifier(),
    },
    { by: 'server', when: 'the device has no classifier', provider: 2, classifier: null },
    {
      by: 'server',
      when: 'the classifier is unsure',
      provider: 2,
      classifier: classifier({
        classifyImage: async () => ({
          success: true,
          isLowConfidence: true,
          plant: { confidence: 0.2, cmsId: 8, modelClassId: 3 },
        }),
      }),
      because: 'sdk_low_confidence',
    },
    {
      by: 'server',
      when: 'the classifier knows nothing of its plant',
      provider: 2,
      classifier: classifier({ getPlantDescription: failing }),
      because: 'sdk_missing_description',
    },
    {
      by: 'server',
      when: 'the classifier is still loading',
      provider: 2,
      classifier: classifier({ isReady: async () => false }),
      because: 'sdk_not_ready',
    },
    {
      by: 'server',
      when: 'the classifier breaks down',
      provider: 2,
      classifier: classifier({ isReady: failing }),
      because: 'sdk_classification_failed',
    },
  ])('the $by when $when', async ({ by, provider, online = true, classifier, because }) => {
    phone.classifier = classifier;
    setOnline(online);
    const requests = answerWith({
      '/user/credit': enough,
      '/identify?locale=en': { body: envelope([monstera]) },
    });

    const { results } = await identify({ identityProvider: provider });

    const isOnDevice = by === 'classifier';
    expect(results?.[0]?.id).toBe(isOnDevice ? 8 : 7);
    expect(requests.some(({ method }) => method === 'POST')).toBe(!isOnDevice);
    expect(eventParams('process_requested')?.sdk_fallback_reason).toBe(because);
    expect(getState()).toMatchObject({
      identification: {
        identificationSource: isOnDevice ? 'on_device' : 'backend',
        offlineIdentificationCount: isOnDevice ? 1 : 0,
        sdkReferenceImages: isOnDevice ? ['file:///lily.jpg'] : [],
      },
      // Only answers of the server count towards asking for a review.
      review: { userReviewProcessCount: isOnDevice ? 0 : 1 },
    });
  });
});

describe('fails', () => {
  it.each([
    { with: 'no_credit_data', credit: { status: 500 } },
    { with: 'no_identification_credit_data', credit: credits({ WEED_IDENTIFY: 1 }) },
    { with: 'no_identification_credit_data', credit: { body: envelope('none') } },
    { with: 'no_daily_credit_remaining', credit: credits({ IDENTIFY: 0 }) },
  ])('with $with before anything is uploaded', async ({ with: code, credit }) => {
    const requests = answerWith({ '/user/credit': credit });
    expect((await identify()).code).toBe(code);
    expect(requests.some(({ method }) => method === 'POST')).toBe(false);
  });

  it('when the balance does not arrive, though an earlier one did', async () => {
    answerWith({ '/user/credit': enough, '/identify?locale=en': { body: envelope([monstera]) } });
    await identify();
    answerWith({ '/user/credit': 'no answer' });
    expect((await identify()).code).toBe('no_credit_data');
  });

  it('offline, saying whether the classifier was tried', async () => {
    setOnline(false);
    phone.classifier = classifier({ classifyImage: async () => ({ success: false }) });
    expect((await identify({ type: IdentificationType.WEED })).code).toBe('identify_error');
    expect((await identify()).code).toBe('sdk_classification_failed');
  });

  it('at the limit of the classifier, even where the server could be asked', async () => {
    phone.classifier = classifier();
    for (let count = 0; count < 100; count += 1) dispatch(incrementOfflineIdentificationCount());
    const requests = answerWith({ '/user/credit': enough });
    expect((await identify({ identityProvider: 2 })).code).toBe(
      'premium_offline_identification_limit_reached',
    );
    expect(requests).toHaveLength(0);
  });

  it('when the upload is refused, or answered in another shape', async () => {
    answerWith({ '/user/credit': enough, '/identify?locale=en': { status: 500 } });
    expect((await identify()).code).toBe('no_identification_data');
    answerWith({ '/user/credit': enough, '/identify?locale=en': { body: envelope([{ id: 'seven' }]) } });
    expect((await identify()).code).toBeInstanceOf(Error);
    expect(eventParams('process_complete')).toMatchObject({ status: 'error', error_type: 'identify_error' });
  });
});

describe('the upload', () => {
  it('is somebody’s, even when the sign-in at the start has failed', async () => {
    const requests = answerWith({
      '/user/credit': enough,
      '/identify?locale=en': { body: envelope([monstera]) },
    });
    await identify();
    expect(requests.map(({ headers }) => headers.get('x-token'))).toEqual([
      'token of user-1',
      'token of user-1',
    ]);
  });

  it('holds every photo in order', async () => {
    const parts = jest.spyOn(FormData.prototype, 'append');
    answerWith({ '/user/credit': enough, '/identify?locale=en': { body: envelope([monstera]) } });
    await identify({ images: [photo('a.jpg'), photo('b.jpg')] });
    expect(parts.mock.calls).toMatchObject([
      ['images', { uri: 'file:///a.jpg', name: 'image0.jpg', type: 'image/jpeg' }],
      ['images', { uri: 'file:///b.jpg', name: 'image1.jpg', type: 'image/jpeg' }],
    ]);
  });

  it.each([
    { apiType: 0, type: IdentificationType.PLANT, provider: 'plantid' },
    { apiType: 1, type: IdentificationType.PLANT, provider: 'plantnet' },
    { apiType: 2, type: IdentificationType.PLANT, provider: null },
    { apiType: 1, type: IdentificationType.WEED, provider: null },
  ])('names the provider $provider for a $type by $apiType', async ({ apiType, type, provider }) => {
    const answer = { body: envelope([monstera]) };
    const requests = answerWith({
      '/user/credit': enough,
      '/identify?locale=en': answer,
      '/weed/identify?locale=en': answer,
    });
    await identify({ type, identityProvider: apiType });
    const upload = requests.find(({ method }) => method === 'POST');
    expect(upload?.headers.get('x-identify-provider')).toBe(provider);
  });

  it('of a plant is paid for and marked as quick after the home-screen action, others are not', async () => {
    dispatch(setIsQuickIdentify(true));
    answerWith({
      '/user/credit': credits({ CONTEXT_MENU_IDENTIFY: 1, MUSHROOM_IDENTIFY: 1 }),
      '/identify?locale=en&contextMenuIdentify=true': { body: envelope([monstera]) },
      '/mushroom/identify?locale=en': { body: envelope([{ ...monstera, thumbnail: null }]) },
    });
    expect((await identify()).results).toHaveLength(1);
    expect((await identify({ type: IdentificationType.MUSHROOM })).results).toHaveLength(1);
  });
});

it.each([
  { what: 'a single record', answer: monstera, results: 1 },
  { what: 'an empty list', answer: [], results: 0 },
  {
    what: 'a list with a plant whose pictures and botanical name are lost',
    answer: [monstera, { ...monstera, botanicalName: null, thumbnail: null, images: null }],
    results: 2,
  },
])('takes $what for an answer', async ({ answer, results }) => {
  answerWith({ '/user/credit': enough, '/identify?locale=en': { body: envelope(answer) } });
  expect((await identify()).results).toHaveLength(results);
});

it('takes null for the honest answer that no disease was found', async () => {
  answerWith({ '/user/credit': enough, '/disease-identify?locale=en': { body: envelope([null]) } });
  expect((await identify({ type: IdentificationType.DISEASE })).results).toEqual([null]);
});
