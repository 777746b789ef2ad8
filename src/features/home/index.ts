// Screens still to come: each name here is what its route opens.
export {
  Placeholder as HarvestCategories,
  Placeholder as HarvestDetail,
  Placeholder as WeeklyQuizIntro,
  Placeholder as WeeklyQuizQuestion,
  Placeholder as WeeklyQuizResult,
  Placeholder as WeeklyQuizUnavailable,
} from '@/components/placeholder/placeholder';
export { ArticleDetail } from './article-detail';
export { GardeningTipDetail } from './garden-tips/gardening-tip-detail';
export { GardeningTipsList } from './garden-tips/gardening-tips-list';
export { HomeScreen } from './home-screen';
