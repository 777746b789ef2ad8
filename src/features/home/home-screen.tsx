import { router } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchBar, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { CategorySection } from './sections/category-section';
import { PlantToolsSection } from './sections/plant-tools-section';
import { TrendingSection } from './sections/trending-section';

/** The ways in: look a plant up, identify something, or browse. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={[styles.top, { paddingTop: top + normalizedSizes.size5 }]}>
        <Text variant="title2" weight="bold" style={styles.title}>
          {t('common:appName')}
        </Text>
        <SearchBar
          placeholder={t('home:categories.searchPlaceholder')}
          onPress={() => router.navigate('/search')}
        />
      </View>
      <PlantToolsSection />
      <TrendingSection />
      <CategorySection />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: normalizedSizes.size4, paddingBottom: normalizedSizes.size10 },
  top: { backgroundColor: colorTokens.base.white },
  title: { marginHorizontal: normalizedSizes.size5 },
});
