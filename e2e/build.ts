import { join } from 'node:path';
import { buildSite } from '../services/build-site';
import { ROOT } from '../services/expo';

// Before the tests, which run side by side and all open the same build.
buildSite(join(ROOT, 'dist'));
