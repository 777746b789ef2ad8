import { at, mark } from './kit';
import type { Picture } from './pictures';

const WHITE = ['#FFFFFF', '#E6FBEF', '#FFFFFF', '#D8F6E5'];
const GROUND = 'radial-gradient(120% 120% at 22% 12%, #3ED390, #0FA463 46%, #077A55)';

const square = (
  file: string,
  size: number,
  share: number,
  background: string,
  colours?: string[],
  gap = 0,
): Picture => ({
  file,
  width: size,
  height: size,
  scale: 1,
  quality: 100,
  html: at(
    0,
    0,
    {
      width: size,
      height: size,
      background,
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
    },
    mark(size * share, {}, colours, gap),
  ),
});

export const icons: Picture[] = [
  square('icon/icon.png', 1024, 0.6, GROUND, WHITE, 9),
  // The launcher crops an adaptive icon to the middle two thirds.
  square('icon/adaptive-foreground.png', 1024, 0.4, 'transparent', WHITE, 9),
  square('icon/adaptive-background.png', 1024, 0, GROUND),
  square('icon/adaptive-monochrome.png', 1024, 0.4, 'transparent', ['#fff', '#fff', '#fff', '#fff'], 9),
  // Android keeps nothing but its shape.
  square('icon/notification.png', 96, 0.92, 'transparent', ['#fff', '#fff', '#fff', '#fff'], 9),
  square('icon/splash.png', 512, 0.8, 'transparent'),
  square('icon/favicon.png', 96, 0.94, 'transparent'),
];
