export { Webview as default } from '@/shell';
