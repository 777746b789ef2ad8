import { launchChromium } from '../../e2e/browser';
import { fileAddress } from './kit';

const face = (weight: number, folder: string) =>
  `@font-face{font-family:Inter;font-weight:${weight};src:url(${fileAddress(`node_modules/@expo-google-fonts/inter/${folder}/Inter_${folder}.ttf`)})}`;

const STYLE = `${face(500, '500Medium')}${face(600, '600SemiBold')}${face(700, '700Bold')}${face(800, '800ExtraBold')}
  *{box-sizing:border-box;margin:0} html,body{background:transparent} svg{display:block} span svg{width:100%;height:100%}
  #picture{position:relative;overflow:hidden;font-family:Inter;letter-spacing:-.01em}`;

/** A browser that turns HTML into PNG pictures on a clear ground. */
export async function openCanvas() {
  const browser = await launchChromium();
  async function open(html: string, width: number, height: number, scale = 1) {
    const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
    // Pictures and fonts are read from the disk, which only a page from the disk may do.
    await page.goto(fileAddress('tools/pictures/blank.html'));
    await page.setContent(
      `<style>${STYLE}#picture{width:${width}px;height:${height}px}</style><div id="picture">${html}</div>`,
    );
    await page.evaluate(() => document.fonts.ready);
    return page;
  }

  return {
    open,
    async draw(...picture: Parameters<typeof open>) {
      const page = await open(...picture);
      const png = await page.screenshot({ omitBackground: true });
      await page.close();
      return png;
    },
    close: () => browser.close(),
  };
}
