/*
 * Hands lateScreen an import function instead of a feature name.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen(() => import('@/features/catalogue'), 'ToxicityDetail');
