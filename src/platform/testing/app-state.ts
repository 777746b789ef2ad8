export { type ApplicationState, getAppState, nextReturn, onAppStateChange } from '../app-state';
