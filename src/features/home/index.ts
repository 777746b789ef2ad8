// Screens still to come: each name here is what its route opens.
export {
  Placeholder as HarvestCategories,
  Placeholder as HarvestDetail,
} from '@/components/placeholder/placeholder';
export { ArticleDetail } from './article-detail';
export { GardeningTipDetail } from './garden-tips/gardening-tip-detail';
export { GardeningTipsList } from './garden-tips/gardening-tips-list';
export { HomeScreen } from './home-screen';
export { WeeklyQuizIntro } from './weekly-quiz/weekly-quiz-intro';
export { WeeklyQuizQuestion } from './weekly-quiz/weekly-quiz-question';
export { WeeklyQuizResult } from './weekly-quiz/weekly-quiz-result';
export { WeeklyQuizUnavailable } from './weekly-quiz/weekly-quiz-unavailable';
