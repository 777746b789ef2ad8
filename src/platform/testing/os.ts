export * from '../os';
