import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { View } from '@/components';
import { colorTokens } from '@/design-system/tokens';
import { MyInboxPanel } from './my-inbox-panel';
import { TopSection } from './top-section';

/** The tab from which chats with the botanist are begun and found again. */
export function AskBotanist() {
  const { top } = useSafeAreaInsets();
  useEffect(() => logEvent('lnd_ask_botanist_first'), []);
  return (
    <View flex={1} pt={top} color={colorTokens.surface.backgroundSecondary}>
      <TopSection />
      <MyInboxPanel />
    </View>
  );
}
