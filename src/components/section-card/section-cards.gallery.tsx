import { RadioactiveIcon } from '@/design-system/icons/radioactive-icon';
import { SparksIcon } from '@/design-system/icons/sparks-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { WarningCard } from '../warning-card/warning-card';
import { SectionCard } from './section-card';
import { SectionLayout } from './section-layout';

const disclaimer = 'Never eat a plant on the strength of a photo alone.';

const gallery: Gallery = {
  title: 'Section cards',
  states: {
    'SectionCard and SectionLayout': () => (
      <View color={colorTokens.surface.backgroundSecondary}>
        <SectionCard title="Trending Plants">
          <Text variant="footnote">Under a title</Text>
        </SectionCard>
        <SectionCard>
          <Text variant="footnote">Without a title</Text>
        </SectionCard>
        <SectionLayout space={normalizedSizes.size2}>
          <Text variant="footnote">Several sections</Text>
          <Text variant="footnote">in one panel</Text>
        </SectionLayout>
      </View>
    ),
    WarningCard: () => <WarningCard title="Attention!" content={disclaimer} />,
    'WarningCard, text only': () => <WarningCard content={disclaimer} />,
    'WarningCard, flat': () => (
      <WarningCard title="Disclaimer" content={disclaimer} showInfoIcon={false} outlined={false} />
    ),
    'SparksIcon and RadioactiveIcon': () => (
      <View row centerX space={normalizedSizes.size4}>
        <SparksIcon width={normalizedSizes.size10} height={normalizedSizes.size10} />
        <RadioactiveIcon />
      </View>
    ),
  },
};

export default gallery;
