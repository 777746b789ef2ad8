/*
 * Draws the head of a plant's page. The names come in as props, while the id for the settings page
 * is read from the route, so the screen around it must have `id` among its params. The chosen page
 * doesn't pass through here: `DetailPagerSelection` keeps it in the store.
 */
import { router } from 'expo-router';
import { Pressable } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { SettingsIcon } from '@/design-system/icons/settings-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { DetailPagerSelection } from './detail-pager-selection';

type TopSectionProps = {
  plantName: string;
  plantBotanicalName: string;
  isPlantOnGarden?: boolean;
  /**
   * Counts only together with `isPlantOnGarden`: for a plant outside the garden no tabs appear,
   * even at the default `true`.
   */
  showDetailPagerSelection?: boolean;
};

/** The plant's names; a plant of the garden also gets its settings and the choice of pages. */
export function TopSection({
  plantName,
  plantBotanicalName,
  isPlantOnGarden = false,
  showDetailPagerSelection = true,
}: TopSectionProps) {
  const { id } = useAppLocalSearchParams();
  // The name's box takes the free width, so a long name wraps beside the settings button instead
  // of pushing it out. `hitSlop` widens the button's press area by 10 on each side.
  return (
    <View color={colorTokens.surface.backgroundPrimary}>
      <View mx={normalizedSizes.size5} space={normalizedSizes.size1_5}>
        <View row centerX space={normalizedSizes.size3}>
          <View flex={1}>
            <Text variant="headline" weight="extraBold" role="heading">
              {plantName}
            </Text>
          </View>
          {isPlantOnGarden && (
            <Pressable
              role="button"
              aria-label={t('plantDetail:careSettings.settings')}
              hitSlop={10}
              onPress={() => router.push({ pathname: '/plant-settings', params: { id } })}
            >
              <SettingsIcon width={normalize(25)} height={normalize(25)} />
            </Pressable>
          )}
        </View>
        <Text variant="callout" color={colorTokens.foreground.mediumEmphasis}>
          {plantBotanicalName}
        </Text>
      </View>
      {isPlantOnGarden && showDetailPagerSelection && <DetailPagerSelection />}
    </View>
  );
}
