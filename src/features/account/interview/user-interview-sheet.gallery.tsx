/*
 * Shows the invitation in the component gallery without its sheet or a store.
 */
import type { Gallery } from '@/components/gallery/gallery';
import { Invitation } from './user-interview-sheet';

const gallery: Gallery = {
  title: 'Interview invitation',
  states: { 'its content': () => <Invitation onAccept={() => {}} /> },
};

export default gallery;
