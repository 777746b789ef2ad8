import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './expo';

// Within the page: the application shows these in a frame that may load pictures from here, but no fonts.
const font = readFileSync(join(ROOT, 'public/fonts/inter-latin-wght-normal.woff2'), 'base64');

interface Section {
  title: string;
  text: string;
}

/** What the website would show, at the addresses that the built-in remote configuration names. */
export const pages: Record<string, string> = {
  '/privacy': page('Privacy', 'monstera-2', 'Your photos and your garden belong to you.', [
    {
      title: 'Where your data is',
      text: 'This copy of Verdlet talks only to the computer that it runs on. Accounts, gardens, chats and photos are kept there, in one folder, and go nowhere else.',
    },
    {
      title: 'What we keep',
      text: 'The e-mail address you sign in with, the plants, notes and reminders you save, your chats with the botanist, and what you identified. Photos that you only identify are looked at and forgotten.',
    },
    {
      title: 'How to delete it',
      text: 'Delete your account in the profile, and everything above is deleted with it.',
    },
  ]),
  '/terms': page('Terms of use', 'lavender-2', 'Short, and meant to be read.', [
    {
      title: 'Look twice before you eat',
      text: 'An identification is a well-meant guess from a picture. Never eat a plant or a mushroom because an application named it. If somebody may have been poisoned, call the emergency services at once.',
    },
    {
      title: 'Care advice',
      text: 'Every home has its own light and air. Take watering times as a beginning, and let the plant tell you the rest.',
    },
    {
      title: 'Be kind',
      text: 'Upload only pictures that are yours, and leave rare plants where they grow.',
    },
  ]),
  '/interview': page('Tell us about your plants', 'pilea-2', 'Twenty minutes that make Verdlet better.', [
    {
      title: 'What we would like to hear',
      text: 'How you care for your plants, where Verdlet helped and where it got in the way. There are no wrong answers, and nothing to prepare.',
    },
    {
      title: 'How it works',
      text: 'Write to <a href="mailto:support@verdlet.app?subject=Interview">support@verdlet.app</a> with a day and an hour that suit you. We call you.',
    },
  ]),
};

function page(title: string, picture: string, opening: string, sections: Section[]): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} · Verdlet</title>
<style>
  @font-face { font-family: Inter; src: url(data:font/woff2;base64,${font}); font-weight: 100 900; }
  body { max-width: 620px; margin: auto; background: #fff; color: #262626; font: 16px/1.6 Inter, system-ui, sans-serif; }
  img { display: block; width: 100%; height: 200px; object-fit: cover; }
  main { position: relative; margin-top: -28px; padding: 32px 24px 48px; border-radius: 28px 28px 0 0; background: #fff; }
  h1 { margin: 0; font-size: 28px; line-height: 1.2; letter-spacing: -0.02em; }
  h2 { margin: 28px 0 4px; font-size: 17px; }
  p { margin: 0; color: #5d5d5d; text-wrap: pretty; }
  h1 + p { margin-top: 8px; font-size: 18px; }
  a { color: #007aff; }
</style>
<img src="/pictures/${picture}.webp" alt="">
<main>
  <h1>${title}</h1>
  <p>${opening}</p>
  ${sections.map((section) => `<h2>${section.title}</h2>\n  <p>${section.text}</p>`).join('\n  ')}
</main>
</html>`;
}
