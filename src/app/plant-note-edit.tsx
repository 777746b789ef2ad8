export { PlantNoteEdit as default } from '@/features/my-garden';
