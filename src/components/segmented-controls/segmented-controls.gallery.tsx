import type { Gallery } from '../gallery/gallery';
import { SegmentedControls } from './segmented-controls';

const options = (...labels: string[]) => labels.map((label) => ({ id: label, label }));

const gallery: Gallery = {
  title: 'SegmentedControls',
  states: {
    'two options': () => <SegmentedControls items={options('°C', '°F')} />,
    'three options': () => <SegmentedControls items={options('Day', 'Week', 'Month')} />,
  },
};

export default gallery;
