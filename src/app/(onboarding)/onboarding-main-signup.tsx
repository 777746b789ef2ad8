/*
 * Shows the account feature's MainAuth under an onboarding route, through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('account', 'MainAuth');
