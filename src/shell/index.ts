export {
  Placeholder as ForceUpdate,
  Placeholder as Index,
  Placeholder as OfflineBlocker,
  Placeholder as Webview,
} from '@/components/placeholder/placeholder';
