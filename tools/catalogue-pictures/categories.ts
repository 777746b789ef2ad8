/*
 * Builds the category pictures as SVG text, one function per picture name, run only when that
 * picture is made. Each sets plants and artwork side by side with group, which scales, places and
 * shades them, and hands the result to corner with the name of a palette. Pieces are painted in
 * list order, so a later one covers an earlier one.
 */
import { art, type Drawing, lifted, place } from './draw';
import {
  basil,
  calathea,
  cherry,
  dandelion,
  echeveria,
  monstera,
  oak,
  pricklyPear,
  snakePlant,
  spiderPlant,
  sunflowers,
  tulips,
  zzPlant,
} from './plants';
import { corner, potted } from './scenes';

/**
 * The height at which a piece stands unless its entry gives a fourth number. Since y grows
 * downwards and drawings grow up from 0, 0, the sunflowers at 760 have their foot at 760, 715.
 */
const TABLE = 715;

/** Plants beside each other on the table, the hind ones first. */
const group = (...plants: [plant: Drawing, x: number, size: number, y?: number][]) =>
  plants.map(([plant, x, size, y = TABLE]) => lifted(place(plant, [x, y], { size }), 12)).join('');

/** The categories of the home tab. */
export const categoryPictures: Record<string, () => string> = {
  'category-indoor': () =>
    corner(
      group(
        [potted(monstera(), 'white', { width: 270 }), 765, 0.66],
        [potted(calathea(), 'clay'), 565, 0.46],
      ),
      'sage',
    ),
  'category-flowers': () => corner(group([sunflowers(), 760, 0.8], [tulips(), 600, 0.66]), 'lilac'),
  'category-succulents': () =>
    corner(
      group(
        [potted(pricklyPear(), 'yellow'), 740, 0.82],
        [potted(place(echeveria(), [0, -130]), 'clay', { width: 330, height: 150 }), 545, 0.42],
      ),
      'blush',
    ),
  'category-kitchen': () =>
    corner(
      group([potted(basil(), 'clay'), 740, 0.95], [art('tomato', 170), 560, 1], [art('carrot', 150), 450, 1]),
      'sun',
    ),
  'category-pet-safe': () =>
    corner(
      group([potted(spiderPlant(), 'blue', { height: 250 }), 740, 0.8], [art('cat-face', 210), 545, 1]),
      'mint',
    ),
  'category-easy': () =>
    corner(
      group(
        [potted(zzPlant(), 'black'), 610, 0.6],
        [potted(snakePlant(), 'white', { width: 230 }), 760, 0.84],
      ),
      'sky',
    ),
  'category-trees': () => corner(group([oak(), 560, 0.5], [cherry(), 740, 0.78]), 'sand'),
  'category-weeds': () => corner(group([dandelion(), 720, 0.85]), 'mint'),
};
