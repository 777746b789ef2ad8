/*
 * Builds the first onboarding step from Step1Layout through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('onboarding', 'Step1Layout');
