import { settings } from '@/platform/settings';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { decryptText, fetchCipher } from './decryption';
import { encipher, makeWebLink } from './testing/web-link';
import { W2aUdlService } from './udl';

const EMAIL = 'daisy@example.com';
const PASSWORD = 'Gänseblümchen 🌼';
const hm = encipher(EMAIL);
const hp = encipher(PASSWORD);
const daisy = { authId: 'web-7', email: EMAIL, password: PASSWORD, linkSource: 'spring' };

beforeAll(fetchCipher);
beforeEach(() => {
  resetPhone();
  makeStore();
});

it.each([
  { what: 'a link', url: makeWebLink(EMAIL, PASSWORD), link: daisy },
  { what: 'any order', url: `verdlet/src/spring/hp/${hp}/hm/${hm}/uid/web-7`, link: daisy },
  {
    what: 'an empty value before the real one',
    url: `/uid//uid/web-7/hm/${hm}/hp/${hp}/src/spring`,
    link: daisy,
  },
  {
    what: 'a query, which belongs to the last value',
    url: `/uid/web-7/hm/${hm}/hp/${hp}/src/spring?a=1`,
    link: { ...daisy, linkSource: 'spring?a=1' },
  },
  { what: 'no account', url: `/uid//hm/${hm}/hp/${hp}/src/spring`, told: ['val_params_missing'] },
  {
    what: 'a password that nobody can read',
    url: `/uid/web-7/hm/${hm}/hp/${hp.slice(2)}/src/spring`,
    told: ['val_params_ok', 'decrypt_fail', 'val_parse_fail'],
  },
])('reads $what', ({ url, link = null, told = ['val_params_ok', 'decrypt_ok', 'val_parse_ok'] }) => {
  expect(W2aUdlService.parseUdlData({ deep_link_value: url }).result).toEqual(link);
  const events = recorded.filter(({ sink }) => sink === 'analytics');
  expect(events.map(({ name }) => name)).toEqual(told.map((name) => `wt_udl_dl_${name}`));
  for (const secret of [PASSWORD, hm, hp]) expect(JSON.stringify(events)).not.toContain(secret);
});

it.each([
  { what: 'no text', text: null },
  { what: 'an empty one', text: encipher('') },
  { what: 'other digits', text: 'daisy'.repeat(8) },
  { what: 'half a block', text: hm.slice(0, 16) },
  { what: 'bytes that are no text', text: encipher(Buffer.from([0xc3, 0x28])) },
])('deciphers nothing from $what', ({ text }) => expect(decryptText(text)).toBeNull());

it('deciphers nothing without a key', () => {
  jest.replaceProperty(settings, 'w2aCredentialKey', '');
  expect(decryptText(hm)).toBeNull();
  jest.restoreAllMocks();
  expect(decryptText(hm)).toBe(EMAIL);
});
