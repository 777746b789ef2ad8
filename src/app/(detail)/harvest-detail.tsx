/*
 * Builds the harvest route from the catalogue feature's HarvestDetail through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('catalogue', 'HarvestDetail');
