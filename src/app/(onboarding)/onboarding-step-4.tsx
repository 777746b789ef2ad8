/*
 * Builds the fourth onboarding step from Step4Layout through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('onboarding', 'Step4Layout');
