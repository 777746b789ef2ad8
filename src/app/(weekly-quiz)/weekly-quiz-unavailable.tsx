export { WeeklyQuizUnavailable as default } from '@/features/home';
