import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { W2aAnalyticsService } from './analytics';

beforeEach(() => {
  resetPhone();
  makeStore();
});

it.each([
  { url: null, chunks: [''] },
  { url: 'a'.repeat(100), chunks: ['a'.repeat(100)] },
  { url: 'a'.repeat(101), chunks: ['a'.repeat(100), 'a'] },
  { url: 'https://x.org/uid/7/hm/c2VjcmV0/hp/cGFzcw/src/web', chunks: ['https://x.org/uid/7/src/web'] },
  { url: 'https://x.org/uid/7/hp/cGFzcw==', chunks: ['https://x.org/uid/7'] },
])('cuts $url for the events, without its credentials', ({ url, chunks }) => {
  W2aAnalyticsService.setChunkedUrlForLogging(url);
  expect(Object.entries(W2aAnalyticsService.getChunkedUrlForLogging())).toEqual(
    chunks.map((chunk, index) => [`url_${index}`, chunk]),
  );
});

it('sends one install event for each installation', () => {
  W2aAnalyticsService.logUserRecognized({ auth_id: '7' });
  W2aAnalyticsService.logCustomInstall({ auth_id: '7' });
  W2aAnalyticsService.logUserRecognized({ auth_id: '7' });
  expect(recorded.filter(({ sink }) => sink === 'analytics')).toEqual([
    { sink: 'analytics', name: 'wt_user_recognized', params: { auth_id: '7' } },
  ]);
});
