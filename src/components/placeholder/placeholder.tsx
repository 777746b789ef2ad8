import { usePathname, useSegments } from 'expo-router';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AppIcon } from '../app-icon/app-icon';
import { Header } from '../header/header';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Stands in for a screen that is not written yet. */
export function Placeholder() {
  const words = usePathname().replace(/\W+/g, ' ').trim();
  const isTab = useSegments()[0] === '(tabs)';
  return (
    <View flex={1}>
      <Header backVisible={!isTab} />
      <View flex={1} center space={normalizedSizes.size5}>
        <AppIcon />
        <Text variant="title3" weight="bold" center style={{ textTransform: 'capitalize' }}>
          {words}
        </Text>
        <Text color={colorTokens.foreground.mediumEmphasis}>This page is still growing.</Text>
      </View>
    </View>
  );
}
