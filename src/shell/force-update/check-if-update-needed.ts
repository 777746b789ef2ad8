import { compare, validate } from 'compare-versions';
import { getState } from '@/core/app-store';
import { application } from '@/platform/application';

/** Whether the installed version is older than the oldest one still served. A version that can't be read is not. */
export function checkIfUpdateNeeded() {
  const minimum = getState().remoteConfig?.values.forceUpdateMinVersion;
  const { version } = application;
  if (!minimum || !version || !validate(minimum) || !validate(version)) return false;
  return compare(version, minimum, '<');
}
