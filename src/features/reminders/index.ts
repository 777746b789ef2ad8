export { CreateTaskPlantSelect } from './create-task-plant-select';
