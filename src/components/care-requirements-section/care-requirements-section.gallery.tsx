import type { Gallery } from '../gallery/gallery';
import { CareRequirementsSection } from './care-requirements-section';

const gallery: Gallery = {
  title: 'CareRequirementsSection',
  states: {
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
  },
};

export default gallery;
