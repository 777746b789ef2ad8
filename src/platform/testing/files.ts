export { appendFile, type FilePart } from '../files';

export const getFileSize = async (_uri: string) => 1_000_000;

export function deleteOldPhotos(_kept: string[]): void {}
