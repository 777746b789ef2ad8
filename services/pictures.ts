import type { Reply } from './http';
export function servePicture(_path: string): Reply {
  return { status: 404 };
}
