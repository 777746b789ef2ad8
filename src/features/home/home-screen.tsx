import { router } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SectionCard } from '@/components/section-cards/section-card';
import { t } from '@/core/translations';
import { PlantToolsItem } from '@/design-system/cards/plant-tools-item';
import { SearchBar } from '@/design-system/header/search-bar';
import { ExpandableSection } from '@/design-system/lists/expandable-section';
import { Text } from '@/design-system/primitives/text';
import { normalizedSizes } from '@/design-system/tokens';
import { IdentificationType } from '@/features/identification/constants';
import { playHaptic } from '@/platform/haptics';
import { settings } from '@/platform/settings';

const identifiers = Object.values(IdentificationType).map((type) => ({
  i18nTitleKey: `${type}Identifier`,
  icon: `${settings.picturesUrl}/tool-${type}-identifier.webp`,
  onSelect: () => {
    playHaptic('medium');
    router.navigate({ pathname: '/identification-camera', params: { openFor: type } });
  },
}));

/** The ways in: look a plant up, or identify something. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + normalizedSizes.size5 }]}>
      <Text variant="title2" weight="bold" style={styles.title}>
        {t('common:appName')}
      </Text>
      <SearchBar
        placeholder={t('home:categories.searchPlaceholder')}
        onPress={() => router.navigate('/search')}
      />
      <SectionCard title={t('home:sections.plantTools')} containerViewStyle={styles.tools}>
        <ExpandableSection
          data={identifiers}
          RenderComponent={PlantToolsItem}
          keyExtractor={({ i18nTitleKey }) => i18nTitleKey}
          visibleItemCount={identifiers.length}
        />
      </SectionCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: normalizedSizes.size4, paddingBottom: normalizedSizes.size10 },
  tools: { marginTop: normalizedSizes.size3 },
  title: { marginHorizontal: normalizedSizes.size5 },
});
