export { ForceUpdate } from './force-update/force-update';
export { OfflineBlocker } from './offline-blocker/offline-blocker';
export { Index } from './start-up/start-up-screen';
export { Webview } from './webview';
