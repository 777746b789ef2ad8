/*
 * Draws a tab bar button that finds out from the current route whether it is active, and navigates
 * to its tab when pressed. One route key picks the icon, the path and the translated label, so its
 * value has to match all three.
 */
import { router, useSegments } from 'expo-router';
import { Pressable } from 'react-native';
import { t } from '@/core/translations';
import { AskBotanistIcon } from '../icons/ask-botanist-icon';
import { HomeIcon } from '../icons/home-icon';
import { MyGardenIcon } from '../icons/my-garden-icon';
import { ProfileIcon } from '../icons/profile-icon';
import { Text } from '../primitives/text';
import { View } from '../primitives/view';
import { colorTokens, normalizedSizesWidth } from '../tokens';
import { TabRoutes } from './tab-routes';

/**
 * A route passed to TabIcon needs an entry here, or there is no component to render.
 */
const icons = {
  [TabRoutes.HOME]: HomeIcon,
  [TabRoutes.MY_GARDEN]: MyGardenIcon,
  [TabRoutes.ASK_BOTANIST]: AskBotanistIcon,
  [TabRoutes.PROFILE]: ProfileIcon,
};

const { fg, fgDisabled } = colorTokens.componentColors.buttons.tabBarButtons;

/** One item of the tab bar. */
export function TabIcon({ i18nRouteKey }: { i18nRouteKey: TabRoutes }) {
  // The first segment is the (tabs) group and the second the tab, so a deeper screen keeps its tab
  // active. With fewer segments no tab matches.
  const [, currentTab] = useSegments() as string[];
  const isActive = currentTab === i18nRouteKey;
  const color = isActive ? fg : fgDisabled;
  const Icon = icons[i18nRouteKey];
  return (
    <Pressable role="tab" aria-selected={isActive} onPress={() => router.navigate(`/(tabs)/${i18nRouteKey}`)}>
      <View centerX width={normalizedSizesWidth.size16}>
        <Icon color={color} />
        <Text variant="caption3" weight="semibold" color={color} center numberOfLines={1}>
          {t(`tabBarRoutes:${i18nRouteKey}`)}
        </Text>
      </View>
    </Pressable>
  );
}
