// Screens still to come: each name here is what its route opens.
export { Placeholder as CreateTaskPlantSelect } from '@/components/placeholder/placeholder';
