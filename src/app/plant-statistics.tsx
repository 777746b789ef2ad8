/*
 * Builds the statistics route from the my-garden feature through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('my-garden', 'PlantStatistics');
