/*
 * Builds the notification step from the onboarding feature through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('onboarding', 'NotificationLayout');
