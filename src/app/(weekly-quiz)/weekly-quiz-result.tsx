export { WeeklyQuizResult as default } from '@/features/home';
