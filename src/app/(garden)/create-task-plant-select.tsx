export { CreateTaskPlantSelect as default } from '@/features/reminders';
