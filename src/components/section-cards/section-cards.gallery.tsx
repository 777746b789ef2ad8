import type { Gallery } from '@/design-system/gallery';
import { Text } from '@/design-system/primitives/text';
import { View } from '@/design-system/primitives/view';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { RadioactiveIcon } from './radioactive-icon';
import { SectionCard } from './section-card';
import { SectionLayout } from './section-layout';
import { SparksIcon } from './sparks-icon';
import { WarningCard } from './warning-card';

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
