import type { Gallery } from '@/design-system/gallery';
import { MaintenanceNotice } from './maintenance-sheet';

const nothing = () => {};

const gallery: Gallery = {
  title: 'MaintenanceSheet',
  states: { content: () => <MaintenanceNotice onConfirm={nothing} onCancel={nothing} /> },
};

export default gallery;
