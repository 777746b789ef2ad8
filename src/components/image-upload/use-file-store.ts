/*
 * Wraps the file store's upload and download so that a component can show whether either is
 * running. Both raise their flag first and lower it in a finally block, so a failure reaches the
 * caller with the flag already cleared. Removal is passed through without a flag.
 */
import { useState } from 'react';
import { deleteFile, getDownloadAddress } from '@/platform/file-store';
import { auth } from '@/platform/identity';
import { putPhoto } from './put-photo';

/** Photos in the cloud, and whether one is on its way. */
export function useFileStore() {
  const [isUploading, setIsUploading] = useState(false);
  const [isDownloading, setIsDownloading] = useState(false);
  const [downloadURL, setDownloadURL] = useState<string | null>(null);

  const uploadFile = async (path: string, address: string) => {
    setIsUploading(true);
    try {
      // Thrown inside the try, so that the flag is lowered here too.
      if (!auth.currentUser) throw new Error('User not found');
      await putPhoto(path, address);
      // Awaited before returning, as the finally block would otherwise run while the address is
      // still being fetched.
      return await getDownloadAddress(path);
    } finally {
      setIsUploading(false);
    }
  };

  const downloadFile = async (path: string) => {
    setIsDownloading(true);
    try {
      const address = await getDownloadAddress(path);
      setDownloadURL(address);
      return address;
    } finally {
      setIsDownloading(false);
    }
  };

  return { uploadFile, removeFile: deleteFile, downloadFile, isUploading, isDownloading, downloadURL };
}
