export { Placeholder as Index } from '@/components/placeholder/placeholder';
export { ForceUpdate } from './force-update/force-update';
export { OfflineBlocker } from './offline-blocker/offline-blocker';
export { Webview } from './webview';
