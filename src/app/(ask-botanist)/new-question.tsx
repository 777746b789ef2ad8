/*
 * Builds the route with lateScreen, naming feature and screen as text.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('ask-botanist', 'NewQuestion');
