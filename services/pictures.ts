/*
 * Answers requests for WebP pictures out of one folder, whole or shrunk to a named rendition, and
 * keeps the shrunk ones in memory.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { RENDITIONS } from './catalogue/media';
import type { Reply } from './http';

export const PICTURES = join(__dirname, 'pictures');

const scaled = new Map<string, Promise<Buffer>>();

/** "/monstera.webp" as it is, "/small/monstera.webp" scaled down when first asked for. */
export async function servePicture(path: string): Promise<Reply> {
  const [, rendition, name] = /^\/(?:(\w+)\/)?([\w-]+)\.webp$/.exec(path) ?? [];
  const size = rendition && Object.entries(RENDITIONS).find(([known]) => known === rendition)?.[1];
  if (!name || (rendition && !size)) return { status: 404 };
  const file = join(PICTURES, `${name}.webp`);
  try {
    const body = size ? await scale(file, size) : await readFile(file);
    return { body, headers: { 'content-type': 'image/webp', 'cache-control': 'public, max-age=3600' } };
  } catch {
    // The map holds promises, so a failed one would go on failing for later requests. The key must
    // be built just as in scale.
    scaled.delete(`${size} ${file}`);
    return { status: 404 };
  }
}

function scale(file: string, size: number): Promise<Buffer> {
  const key = `${size} ${file}`;
  const known = scaled.get(key);
  if (known) return known;
  const made = sharp(file).resize(size, size, { withoutEnlargement: true }).webp({ quality: 80 }).toBuffer();
  // Stored before it settles, so requests that come meanwhile share one conversion.
  scaled.set(key, made);
  return made;
}
