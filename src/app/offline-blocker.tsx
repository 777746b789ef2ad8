export { OfflineBlocker as default } from '@/shell';
