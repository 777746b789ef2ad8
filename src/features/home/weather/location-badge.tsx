/*
 * Names the place and decides when to look for it: on mount if no weather is stored, on return to
 * the foreground if no place was found, on a new day, and at a press. `useLocation` does the
 * reading and keeps the status; each new address goes on to the parent.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Skeleton, Text } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useNewDay } from '@/core/use-new-day';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { onAppStateChange } from '@/platform/app-state';
import { selectHome } from '../slice';
import { LocationPinIcon } from './location-pin-icon';
import { type LocatedAddress, UseLocationStatus, useLocation } from './use-location';

const { PENDING, NO_PERMISSION, ERROR, HAS_LOCATION } = UseLocationStatus;

type LocationBadgeProps = { onLocationReceived: (address: LocatedAddress) => void };

/** Where the weather is from. A press asks for the permission when that is what is missing. */
export function LocationBadge({ onLocationReceived }: LocationBadgeProps) {
  const { weatherByCity } = useAppSelector(selectHome);
  const { address, status, askPermission, getAddress } = useLocation({
    shouldGetAddressOnMount: !weatherByCity,
  });

  // An effect event calls the latest callback without being a dependency. As a dependency, a
  // callback made anew at each render would report the same address again and again.
  const report = useEffectEvent(onLocationReceived);
  useEffect(() => {
    if (address) report(address);
  }, [address]);

  // Reads the current status although the listener is registered only once. An undefined status
  // counts as not found, so a badge that skipped the reading on mount looks now.
  const lookAgain = useEffectEvent(() => {
    if (status !== HAS_LOCATION) getAddress();
  });
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') lookAgain();
      }),
    [],
  );

  // A new reading gives a new address object even at the same place, so the weather is fetched
  // again too.
  useNewDay(() => void getAddress());

  const press = async () => {
    if (address || status === PENDING) return;
    // The permission must be settled first, because `getAddress` checks it and ends in
    // NO_PERMISSION without it.
    await askPermission();
    await getAddress(true);
  };

  const isUnknown = status === NO_PERMISSION || status === ERROR;
  // With `||` an empty city falls through to the region, and an empty region to the "unavailable"
  // text.
  const place = isUnknown ? undefined : weatherByCity?.city || address?.address.region;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.badge} onPress={press}>
      <LocationPinIcon />
      {status === PENDING ? (
        <Skeleton
          width={normalize(50)}
          height={normalizedSizes.size6}
          radius={normalizedSizes.size1_5}
          duration={350}
        />
      ) : (
        <Text variant="callout" weight="semibold" numberOfLines={place ? 1 : 2} style={styles.place}>
          {place || t('location:unavailable')}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: normalizedSizesWidth.size1_5,
    marginRight: normalizedSizesWidth.size3,
  },
  place: { flexShrink: 1 },
});
