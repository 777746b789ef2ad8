export { ForceUpdate as default } from '@/shell';
