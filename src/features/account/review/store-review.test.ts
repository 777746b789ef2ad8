import * as links from '@/platform/links';
import * as storeReview from '@/platform/store-review';
import { phone, resetPhone } from '@/platform/testing/phone';
import { requestReview, requestWriteReview } from './store-review';

const addresses = {
  appStoreAppUrl: 'https://apps/1',
  playStoreAppUrl: 'https://play/details?id=app.verdlet',
};
const complaints = jest.spyOn(console, 'error').mockImplementation();

beforeEach(() => {
  resetPhone();
  complaints.mockClear();
});
afterEach(() => jest.restoreAllMocks());

it("asks for the store's prompt where there is one", async () => {
  expect(await requestReview()).toBe(true);
  phone.storeReview = false;
  expect(await requestReview()).toBe(false);
  expect(phone.reviewRequests).toBe(1);
  expect(complaints).not.toHaveBeenCalled();
});

it('opens the page on which reviews are written', async () => {
  expect(await requestWriteReview(addresses)).toBe(true);
  expect(phone.openedLinks).toEqual(['https://play/details?id=app.verdlet&showAllReviews=true']);
});

it('never fails, whatever the system does', async () => {
  const failure = new Error('No store here');
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(storeReview, 'requestStoreReview').mockRejectedValue(failure);
  expect(await requestReview()).toBe(false);
  jest.spyOn(links, 'openLink').mockRejectedValue(failure);
  expect(await requestWriteReview(addresses)).toBe(false);
  jest.spyOn(links, 'canOpenLink').mockResolvedValue(false);
  expect(await requestWriteReview(addresses)).toBe(false);
});
