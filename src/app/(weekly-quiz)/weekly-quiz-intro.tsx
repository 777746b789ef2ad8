export { WeeklyQuizIntro as default } from '@/features/home';
