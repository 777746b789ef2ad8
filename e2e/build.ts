import { join } from 'node:path';
import { buildSite } from '../services/build-site';
import { ROOT } from '../services/expo';
import { findBrowser } from './browser';

// Before the tests, which run side by side and share both.
findBrowser().then(() => buildSite(join(ROOT, 'dist')));
