import { showFailure } from '@/core/show-failure';
import { onAppStateChange } from '@/platform/app-state';

/** The file store goes on trying for ten minutes, and what is being written would wait with it. */
const LONGEST_UPLOAD = 90_000;

/** What the upload gives, or nothing when it fails or takes too long, which the user is told. */
export async function tellOfFailedUpload<Stored>(upload: Promise<Stored>) {
  const logged = upload.catch((error) => void console.error('The photo could not be uploaded', error));
  const stored = await withinTimeOfUse(logged);
  // A refusal, which is null, has told its reason.
  if (stored === undefined) showFailure();
  return stored;
}

/** Counts anew on return: a time that ran out in an absence would end before the photo could go on. */
function withinTimeOfUse<Stored>(upload: Promise<Stored>) {
  return new Promise<Stored | undefined>((resolve) => {
    const end = (stored?: Stored) => {
      clearTimeout(timer);
      stop();
      resolve(stored);
    };
    let timer = setTimeout(end, LONGEST_UPLOAD);
    const stop = onAppStateChange((state) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(end, LONGEST_UPLOAD);
    });
    upload.then(end);
  });
}
