export { WeeklyQuizQuestion as default } from '@/features/home';
