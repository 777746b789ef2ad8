/*
 * Hands lateScreen an import function that loads the gallery module.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen(() => import('@/shell/gallery/gallery'), 'Gallery');
