/*
 * Reads the device's position and turns it into an address, with a status for the steps between.
 * `getAddress` never prompts for the permission; `askPermission` does, and callers run it first
 * when they want both. A reading that outlasts the wait still counts when it arrives.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { promptSettingsAlert } from '@/core/prompt-settings-alert';
import { requestPermission } from '@/core/request-permission';
import { t } from '@/core/translations';
import { withinTime } from '@/core/within-time';
import {
  type Address,
  getLocationPermission,
  getPosition,
  type Position,
  requestLocationPermission,
  reverseGeocode,
} from '@/platform/location';

/**
 * PENDING is 0 and therefore falsy, so compare with `===`; an undefined status means that nothing
 * has been read or asked yet.
 */
export const UseLocationStatus = {
  PENDING: 0,
  NO_PERMISSION: 1,
  HAS_LOCATION: 2,
  ERROR: 3,
  CAN_NOT_ASK_AGAIN: 4,
} as const;
export type UseLocationStatus = (typeof UseLocationStatus)[keyof typeof UseLocationStatus];

export type LocatedAddress = { address: Address; location: Position };

// Indoors a position may never come.
const LONGEST_WAIT = 10_000;

/** Where the device is, as an address. It asks the user for nothing until `askPermission` is called. */
export function useLocation({ shouldGetAddressOnMount = false, shouldPromptSetting = true } = {}) {
  const [status, setStatus] = useState<UseLocationStatus>();
  // A later failure changes only the status; the last address found stays.
  const [address, setAddress] = useState<LocatedAddress>();

  const getAddress = async (mayOfferService = false) => {
    setStatus(UseLocationStatus.PENDING);
    const reading = readAddress(mayOfferService).then((found) => {
      // Statuses are numbers and a found address is an object, which tells the two results apart.
      if (typeof found !== 'object') return setStatus(found);
      setAddress(found);
      setStatus(UseLocationStatus.HAS_LOCATION);
    });
    // Only a status still PENDING becomes ERROR afterwards, so a result that came in time is kept.
    // A position after 15 seconds shows ERROR from the tenth second, then HAS_LOCATION.
    await withinTime(reading, LONGEST_WAIT);
    // Only the wait ends: where the service has just been turned on, the first position comes later.
    setStatus((current) => (current === UseLocationStatus.PENDING ? UseLocationStatus.ERROR : current));
  };

  // Gives back the user's answer if there was one. It resolves to undefined both when the
  // permission was already granted and when no answer could be had, so undefined alone does not
  // mean refusal.
  const askPermission = async () => {
    const permission = await getLocationPermission();
    if (permission.granted) return;
    const answer = await requestPermission(permission, requestLocationPermission);
    if (answer) return answer;
    if (shouldPromptSetting) promptSettingsAlert(t('permissions:locationPermission'));
    setStatus(UseLocationStatus.CAN_NOT_ASK_AGAIN);
  };

  // `getAddress` is a new function at each render; as an effect event it need not be a dependency,
  // which would start a reading after every render.
  const getFirstAddress = useEffectEvent(getAddress);
  useEffect(() => {
    if (shouldGetAddressOnMount) getFirstAddress();
  }, [shouldGetAddressOnMount]);

  return { address, status, askPermission, getAddress };
}

/** The address, or what keeps it away. */
async function readAddress(mayOfferService: boolean): Promise<LocatedAddress | UseLocationStatus> {
  // Checked first, so that no position is requested without the permission.
  if (!(await getLocationPermission()).granted) return UseLocationStatus.NO_PERMISSION;
  const location = await getPosition(mayOfferService);
  const address = await reverseGeocode(location.coords);
  return address ? { address, location } : UseLocationStatus.ERROR;
}
