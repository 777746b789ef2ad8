// Screens still to come: each name here is what its route opens.
export {
  Placeholder as ArticleDetail,
  Placeholder as GardeningTipDetail,
  Placeholder as GardeningTipsList,
  Placeholder as HarvestCategories,
  Placeholder as HarvestDetail,
  Placeholder as WeeklyQuizIntro,
  Placeholder as WeeklyQuizQuestion,
  Placeholder as WeeklyQuizResult,
  Placeholder as WeeklyQuizUnavailable,
} from '@/components/placeholder/placeholder';
export { HomeScreen } from './home-screen';
