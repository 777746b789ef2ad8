import { useFocusEffect } from 'expo-router';
import { type ComponentType, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagerButton, View } from '@/components';
import { catchUpInTime } from '@/core/catch-up';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import { Tasks } from '@/features/reminders/tasks';
import { MyGardenTabs } from './constants';
import { Garden } from './garden/garden';
import { SnapHistory } from './snap-history/snap-history';

const contents: Record<MyGardenTabs, ComponentType> = {
  [MyGardenTabs.GARDEN]: Garden,
  [MyGardenTabs.TASKS]: Tasks,
  [MyGardenTabs.HISTORY]: SnapHistory,
};

/** The plants of the user, what there is to do for them, and what was identified before. */
export function MyGardenScreen() {
  const [tab, setTab] = useState<MyGardenTabs>(MyGardenTabs.GARDEN);
  const { top } = useSafeAreaInsets();
  const Content = contents[tab];
  // The query that follows a change may have failed, and what was saved be missing.
  useFocusEffect(catchUpInTime);
  return (
    <View flex={1} pt={top} color={colorTokens.surface.backgroundPrimary}>
      <View row role="tablist">
        {Object.values(MyGardenTabs).map((name) => (
          <PagerButton
            key={name}
            text={t(`myGarden:tabs.${name}`)}
            isSelected={name === tab}
            onPress={() => setTab(name)}
          />
        ))}
      </View>
      <Content />
    </View>
  );
}
