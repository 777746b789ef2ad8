import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { W2aAnalyticsService } from './analytics';

beforeEach(() => {
  resetPhone();
  makeStore();
});

const link = 'https://x.org/uid/7/hm/c2VjcmV0/hp/cGFzcw/src/';

it.each([
  { url: null, chunks: [''] },
  { url: `${link}web`, chunks: ['https://x.org/uid/7/src/web'] },
  { url: link + 'a'.repeat(76), chunks: [`https://x.org/uid/7/src/${'a'.repeat(76)}`] },
  { url: link + 'a'.repeat(77), chunks: [`https://x.org/uid/7/src/${'a'.repeat(76)}`, 'a'] },
  // The name of a value is no value.
  { url: 'https://x.org/uid/7/hm/hp/cGFzcw/src/web', chunks: ['https://x.org'] },
  { url: 'https://x.org/uid/7/hm/hp/cGFzcw/hm/c2VjcmV0/src/web', chunks: ['https://x.org/uid/7/hm/src/web'] },
  // What cannot be taken apart may have its credentials anywhere.
  { url: 'https://x.org/uid/7/hm/c2VjcmV0/hp/cGFzcw', chunks: ['https://x.org'] },
  {
    url: `https://x.org/${encodeURIComponent('uid/7/hm/c2VjcmV0/hp/cGFzcw/src/web')}`,
    chunks: ['https://x.org'],
  },
  { url: encodeURIComponent(`${link}web`), chunks: [''] },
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
