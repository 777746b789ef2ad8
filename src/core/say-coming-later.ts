import { showToast } from './toast';

/** What a control answers whose sheet is not written yet, so that nobody takes it for broken. */
export const sayComingLater = () => showToast({ message: 'This is still growing. Look again soon.' });
