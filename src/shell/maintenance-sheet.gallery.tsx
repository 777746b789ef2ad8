import type { Gallery } from '@/components/gallery/gallery';
import { MaintenanceNotice } from './maintenance-sheet';

const nothing = () => {};

const gallery: Gallery = {
  title: 'MaintenanceSheet',
  states: { content: () => <MaintenanceNotice onConfirm={nothing} onCancel={nothing} /> },
};

export default gallery;
