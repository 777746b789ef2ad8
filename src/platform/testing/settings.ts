export { settings } from '../settings';
