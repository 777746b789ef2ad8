import { router, useSegments } from 'expo-router';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { AskBotanistIcon } from '@/design-system/icons/ask-botanist-icon';
import { HomeIcon } from '@/design-system/icons/home-icon';
import { MyGardenIcon } from '@/design-system/icons/my-garden-icon';
import { ProfileIcon } from '@/design-system/icons/profile-icon';
import { colorTokens, normalizedSizesWidth } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';
import { TabRoutes } from './tab-routes';

const icons = {
  [TabRoutes.HOME]: HomeIcon,
  [TabRoutes.MY_GARDEN]: MyGardenIcon,
  [TabRoutes.ASK_BOTANIST]: AskBotanistIcon,
  [TabRoutes.PROFILE]: ProfileIcon,
};

const { fg, fgDisabled } = colorTokens.componentColors.buttons.tabBarButtons;

const WIDTH = normalizedSizesWidth.size16;
// The height of the tallest icon, so that all labels stand on one line.
const ICON_HEIGHT = 25;

/** One item of the tab bar. */
export function TabIcon({ i18nRouteKey }: { i18nRouteKey: TabRoutes }) {
  const [, currentTab] = useSegments() as string[];
  const isActive = currentTab === i18nRouteKey;
  const color = isActive ? fg : fgDisabled;
  const Icon = icons[i18nRouteKey];
  return (
    <Pressable role="tab" aria-selected={isActive} onPress={() => router.navigate(`/(tabs)/${i18nRouteKey}`)}>
      <View centerX width={WIDTH}>
        <View centerY height={ICON_HEIGHT}>
          <Icon color={color} />
        </View>
        <Text
          variant="caption3"
          weight="semibold"
          color={color}
          center
          numberOfLines={1}
          style={styles.label}
        >
          {t(`tabBarRoutes:${i18nRouteKey}`)}
        </Text>
      </View>
    </Pressable>
  );
}

// A long label reaches beyond its item before it is cut: the one beside it is short in every language.
const REACH = normalizedSizesWidth.size4_5;

const styles = StyleSheet.create({ label: { marginHorizontal: -REACH, maxWidth: WIDTH + 2 * REACH } });
