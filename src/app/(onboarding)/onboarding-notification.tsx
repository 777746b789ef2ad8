export { NotificationLayout as default } from '@/features/onboarding';
