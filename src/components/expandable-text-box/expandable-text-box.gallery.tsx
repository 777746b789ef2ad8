/*
 * Shows the text box in the gallery in both its forms, with and without a link to the rest.
 */
import type { Gallery } from '../gallery/gallery';
import { ExpandableTextBox } from './expandable-text-box';

/**
 * About 300 characters, enough to pass the limit of 260 and bring up the link.
 */
const story =
  'Native to the rainforests of Central America, it climbs towards the light with thick aerial roots. ' +
  'The famous holes let wind and rain pass through its large leaves. Indoors it grows slowly but steadily, ' +
  'forgives a forgotten watering and rewards a bright place away from direct sun with ever larger leaves.';

const gallery: Gallery = {
  title: 'ExpandableTextBox',
  states: {
    'ExpandableTextBox, long': () => <ExpandableTextBox title="Overview" content={story} />,
    'ExpandableTextBox, short': () => <ExpandableTextBox content="A climber with holes in its leaves." />,
  },
};

export default gallery;
