export { ArticleDetail as default } from '@/features/home';
