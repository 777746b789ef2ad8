import { join } from 'node:path';
import sharp from 'sharp';

/** The pictures of the plant tools, as remote configuration names them, and the artwork behind each. */
const icons = {
  'plant-identifier': '1fab4',
  'disease-identifier': '1f9a0',
  'light-meter': '1f31e',
  'water-meter': '1f4a7',
  'ask-botanist': '1f4ac',
  'plant-finder': '1f50d',
  'mushroom-identifier': '1f344',
  'weed-identifier': '1f33f',
  'toxicity-identifier': '2620-fe0f',
  'tree-identifier': '1f333',
};

const root = join(__dirname, '..');
const artwork = join(root, 'node_modules/@lobehub/fluent-emoji-3d/assets');

for (const [name, file] of Object.entries(icons)) {
  sharp(join(artwork, `${file}.webp`))
    .resize(128, 128)
    .webp({ quality: 90 })
    .toFile(join(root, 'services/pictures', `tool-${name}.webp`));
}
