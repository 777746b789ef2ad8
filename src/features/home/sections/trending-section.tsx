import { ScrollView, StyleSheet } from 'react-native';
import { SectionCard, TrendingItem } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { selectHome } from '../slice';

/** The plants that people identified most often. */
export function TrendingSection() {
  const { trendingPlants } = useAppSelector(selectHome);
  if (!trendingPlants.length) return null;
  return (
    <SectionCard
      title={t('home:sections.trending')}
      style={styles.edgeToEdge}
      titleContainerViewStyle={styles.title}
      containerViewStyle={styles.row}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.plants}>
        {trendingPlants.map(({ plantId, image, name }) => (
          <TrendingItem
            key={plantId}
            id={plantId}
            imageUrl={image}
            name={name}
            label={t('home:sections.trending')}
          />
        ))}
      </ScrollView>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { paddingHorizontal: 0 },
  title: { paddingHorizontal: normalizedSizes.size5 },
  row: { marginTop: normalizedSizes.size3 },
  plants: { paddingHorizontal: normalizedSizes.size4 },
});
