import { showFailure } from '@/core/show-failure';
import { withinTime } from '@/core/within-time';

/** The file store goes on trying for ten minutes, and what is being written would wait with it. */
const LONGEST_UPLOAD = 90_000;

/** What the upload gives, or nothing when it fails or takes too long, which the user is told. */
export async function tellOfFailedUpload<Stored>(upload: Promise<Stored>) {
  const logged = upload.catch((error) => void console.error('The photo could not be uploaded', error));
  const stored = await withinTime(logged, LONGEST_UPLOAD);
  // A refusal, which is null, has told its reason.
  if (stored === undefined) showFailure();
  return stored;
}
