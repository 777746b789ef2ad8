import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { onAppStateChange } from '@/platform/app-state';
import { Switch } from '../switch/switch';
import { Text } from '../text/text';
import { View } from '../view/view';

type PermittedToggle = {
  defaultValue?: boolean;
  /** Told every change, also those that the row makes by itself. */
  onToggle: (isOn: boolean) => void;
  checkPermission: () => Promise<boolean>;
  requestPermission: () => Promise<boolean>;
  onPermissionDenied?: () => void;
};

/** A switch that can only be on while the device permits what it stands for. */
export function ReminderSwitch({
  title,
  description,
  ...toggle
}: PermittedToggle & { title?: string; description?: string }) {
  const { isOn, press } = usePermittedToggle(toggle);
  return (
    <View
      row
      centerX
      p={normalizedSizes.size5}
      space={normalizedSizes.size4}
      radius={normalizedSizes.size4}
      color={colorTokens.surface.primary}
    >
      <View flex={1}>
        <Text weight="bold">{title}</Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {description}
        </Text>
      </View>
      <Switch aria-label={title} isToggled={isOn} toggleSize={normalizedSizes.size6} onChange={press} />
    </View>
  );
}

function usePermittedToggle({
  defaultValue = false,
  onToggle,
  checkPermission,
  requestPermission,
  onPermissionDenied,
}: PermittedToggle) {
  const [isOn, setIsOn] = useState(defaultValue);
  /** The row turned itself off, and turns on again with the permission. */
  const [isRevoked, setIsRevoked] = useState(false);
  const runOnce = useOneAtATime();

  const [followed, setFollowed] = useState(defaultValue);
  if (followed !== defaultValue) {
    setFollowed(defaultValue);
    setIsOn(defaultValue);
  }

  const turn = (next: boolean, revoked = false) => {
    setIsOn(next);
    setIsRevoked(revoked);
    onToggle(next);
  };

  const followPermission = useEffectEvent((isGranted: boolean) => {
    if (isOn && !isGranted) turn(false, true);
    if (!isOn && isGranted && isRevoked) turn(true);
  });

  // Runs again with every change of the switch: one turned on by its caller is checked at once.
  useEffect(() => {
    let isLatest = true;
    const recheck = async () => {
      try {
        const isGranted = await checkPermission();
        if (isLatest) followPermission(isGranted);
      } catch {
        // Nothing is known, so nothing changes.
      }
    };
    recheck();
    const stopListening = onAppStateChange((state) => {
      if (state === 'active') recheck();
    });
    return () => {
      isLatest = false;
      stopListening();
    };
  }, [isOn, checkPermission]);

  const turnOnIfPermitted = async () => {
    try {
      if ((await checkPermission()) || (await requestPermission())) turn(true);
      else onPermissionDenied?.();
    } catch {
      // Nothing is known, so the switch stays off.
    }
  };
  const press = () => (isOn ? turn(false) : runOnce(turnOnIfPermitted));

  return { isOn, press };
}
