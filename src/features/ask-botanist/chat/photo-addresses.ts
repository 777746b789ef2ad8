import { useEffect, useState } from 'react';
import { toObjectPath } from '@/components/image-upload/image-path';
import { getDownloadAddress } from '@/platform/file-store';

/** Where photos can be seen, by their stored paths. Those sent from this device need not be fetched. */
const addresses = new Map<string, string>();

export const rememberPhoto = (storedPath: string, address: string) => addresses.set(storedPath, address);

/** Asks the file store where the photo of a message can be loaded from. */
export const fetchPhotoAddress = (storedPath: string) => getDownloadAddress(toObjectPath(storedPath));

export function usePhotoAddress(storedPath: string) {
  const [address, setAddress] = useState(() => addresses.get(storedPath));
  useEffect(() => {
    if (addresses.has(storedPath)) return;
    fetchPhotoAddress(storedPath)
      .then((fetched) => {
        addresses.set(storedPath, fetched);
        setAddress(fetched);
      })
      // The placeholder stays.
      .catch(() => {});
  }, [storedPath]);
  return address;
}
