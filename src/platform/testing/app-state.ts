export { type ApplicationState, getAppState, onAppStateChange } from '../app-state';
