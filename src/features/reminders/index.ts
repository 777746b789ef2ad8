export * from './create-task-plant-select';
