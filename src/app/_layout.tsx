export { ErrorBoundary } from '@/components/error-boundary/error-boundary';
export { RootLayout as default, unstable_settings } from '@/shell/root-layout';
