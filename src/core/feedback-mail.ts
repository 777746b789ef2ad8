import { application } from '@/platform/application';
import { canOpenLink, openLink } from '@/platform/links';
import { composeMail, isMailAvailable } from '@/platform/mail';
import { getState } from './app-store';

/** Opens a mail to the people behind the application, with what they need to know in its subject. */
export async function openMailAppForFeedback() {
  const { remoteConfig, user } = getState();
  const { contactAddress } = remoteConfig.values;
  const userId = user.userId ? ` - User ID: ${user.userId}` : '';
  const subject = `Verdlet - v${application.version}${userId} - Feedback`;

  if (await isMailAvailable()) {
    // Settles only when the user is done, and a mail never sent is no failure.
    composeMail({ recipients: [contactAddress], subject }).catch(() => {});
    return;
  }
  const address = `mailto:${contactAddress}?subject=${encodeURIComponent(subject)}`;
  if (await canOpenLink(address)) await openLink(address);
}
