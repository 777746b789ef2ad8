import { useState } from 'react';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ReminderSwitch } from './reminder-switch';

const yes = async () => true;
const no = async () => false;
const ignore = () => {};
const texts = {
  title: 'Auto reminders',
  description: 'We tell you when your plants need water, mist or food.',
};

function Refused() {
  const [refusals, setRefusals] = useState(0);
  return (
    <View space={normalizedSizes.size2}>
      <ReminderSwitch
        {...texts}
        checkPermission={no}
        requestPermission={no}
        onToggle={ignore}
        onPermissionDenied={() => setRefusals(refusals + 1)}
      />
      <Text variant="caption" color={colorTokens.foreground.lowEmphasis}>
        Refusals: {refusals}
      </Text>
    </View>
  );
}

const gallery: Gallery = {
  title: 'Reminder switch',
  states: {
    on: () => (
      <ReminderSwitch
        {...texts}
        defaultValue
        checkPermission={yes}
        requestPermission={yes}
        onToggle={ignore}
      />
    ),
    off: () => <ReminderSwitch {...texts} checkPermission={yes} requestPermission={yes} onToggle={ignore} />,
    'without the permission': Refused,
  },
};

export default gallery;
