/*
 * Supplies the gallery with the blocks that describe a plant, filled with fixed texts. Where a
 * block has optional parts, a second sample leaves them out, so that both forms can be compared.
 * The states share nothing that changes, and each can be altered by itself.
 */
import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import { SunbornIcon } from '@/design-system/icons/sunborn-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { CareRequirementsSection } from '../care-requirements-section/care-requirements-section';
import { ContentBox } from '../content-box/content-box';
import { ExpandableTextBox } from '../expandable-text-box/expandable-text-box';
import { PlantCareCard } from '../plant-care-card/plant-care-card';
import { SectionBadge } from '../section-badge/section-badge';
import { View } from '../view/view';
import type { Gallery } from './gallery';

/**
 * Has to stay long: it stands for the text that needs expanding, against the single sentence of
 * the short state.
 */
const story =
  'Native to the rainforests of Central America, it climbs towards the light with thick aerial roots. ' +
  'The famous holes let wind and rain pass through its large leaves. Indoors it grows slowly but steadily, ' +
  'forgives a forgotten watering and rewards a bright place away from direct sun with ever larger leaves.';

const mix = 'Loose potting soil with bark and perlite, so that water never stands.';

const gallery: Gallery = {
  title: 'Detail blocks',
  states: {
    // The text is also the React key, so the three badges need different texts.
    SectionBadge: () => (
      <View row space={normalizedSizes.size2}>
        {['Overview', 'Care Guide', 'FAQ'].map((text) => (
          <SectionBadge key={text} text={text} />
        ))}
      </View>
    ),
    PlantCareCard: () => (
      <View space={normalizedSizes.size2}>
        <PlantCareCard title="Light" subtitle="Bright, indirect" Icon={<SunbornIcon />} hasChevron />
        <PlantCareCard title="Without an icon" subtitle="And without a chevron" />
      </View>
    ),
    // Gives one requirement for each of five names; `name` is an identifier that the section
    // receives apart from the visible `title`, so rewording a title leaves it alone.
    CareRequirementsSection: () => (
      <CareRequirementsSection
        requirements={[
          { name: 'water', title: 'Water', description: 'Every 7 days' },
          { name: 'temperature', title: 'Temperature', description: '18 to 27 °C' },
          { name: 'sunlight', title: 'Sunlight', description: 'Bright, indirect light' },
          { name: 'soil', title: 'Soil', description: 'Loose and well-drained' },
          { name: 'location', title: 'Location', description: 'Near an east window' },
        ]}
      />
    ),
    'ExpandableTextBox, long': () => <ExpandableTextBox title="Overview" content={story} />,
    'ExpandableTextBox, short': () => <ExpandableTextBox content="A climber with holes in its leaves." />,
    // The text goes in as a child, not as a prop, so other content could take its place.
    ContentBox: () => (
      <ContentBox title="Soil" Icon={<LeafCycleIcon />}>
        {mix}
      </ContentBox>
    ),
  },
};

export default gallery;
