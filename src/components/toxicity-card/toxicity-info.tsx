import { ScrollView } from 'react-native';
import { normalizedSizes } from '@/design-system/tokens';
import { ToxicityCard, type ToxicityCardProps } from './toxicity-card';

/** Whom a plant harms and how. Titles tell the cards apart. */
export function ToxicityInfo({ contents }: { contents: ToxicityCardProps[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: normalizedSizes.size2 }}
    >
      {contents.map((content) => (
        <ToxicityCard key={content.title} {...content} />
      ))}
    </ScrollView>
  );
}
