import { colorTokens, faceName, fontFamily, type TextWeight } from '@/design-system/tokens';
import { heaviness } from '@/design-system/tokens/font-fallback.web';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { letKeysPress } from '@/platform/browser/key-presses';
import { letMouseSwipe } from '@/platform/browser/mouse-swipes';

// Central European letters come in a file of their own, which a browser fetches when a text has one.
const alphabets = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C4,U+2113,U+2C60-2C7F,U+A720-A7FF',
};

// The router takes the layout from screens beneath the open one, and long lists would forget their place with it. The
// other tabs it leaves beneath the open one as they are, in reach of the keyboard. What has faded in there would still
// call itself visible.
const HIDE_COVERED = `[aria-hidden=true][style*='display: none'], [style*='z-index: -1'] > [aria-hidden=true] {
  display: flex !important; visibility: hidden;
}
[style*='visibility: initial'] { visibility: inherit !important; }`;

// Inside its element: a ring around it would be cut off by the list that holds it.
const FOCUS_RING = `:where(:focus-visible) { outline: 2px solid ${colorTokens.primary.default}; outline-offset: -2px; }`;

// Sheets are laid out for the window as it was at the start, and would be cut off in one that is zoomed later.
const SCROLL_DIALOGS = '[role$=dialog] { overflow-y: auto !important; }';

// A double click would leave their words marked.
const PLAIN_CONTROLS = `:is([role=button], [role=tab], [role=radio], [role=checkbox]) {
  -webkit-user-select: none; user-select: none;
}`;

// Full-screen layers are fixed to the page; the transform ties them to the phone in its middle.
const frame = `
  html { background: ${colorTokens.borders.default}; }
  body { max-width: ${SCREEN_WIDTH}px; margin: 0 auto; transform: translateZ(0); background: ${colorTokens.base.white}; }
  ${FOCUS_RING}
  input, textarea { outline: none; }
  textarea { field-sizing: content; }
  * { scrollbar-width: none; }
  ${SCROLL_DIALOGS}
  ${PLAIN_CONTROLS}
  ${HIDE_COVERED}
`;

/**
 * Puts the application in the middle of a wide window and names every face that text styles ask for. All weights
 * are cut from one variable font, so that the first text costs one small file, and italics nothing until needed.
 */
export function preparePage() {
  const faces = Object.entries(heaviness).flatMap(([weight, cut]) =>
    [false, true].map((isItalic) => face(faceName(weight as TextWeight, isItalic), cut, isItalic)),
  );
  const style = document.createElement('style');
  style.textContent = [frame, face(fontFamily, heaviness.regular, false), ...faces].join('');
  document.head.append(style);
  letMouseSwipe();
  letKeysPress();
}

function face(name: string, weight: number, isItalic: boolean) {
  return Object.entries(alphabets)
    .map(
      ([alphabet, letters]) => `@font-face {
      font-family: '${name}';
      font-weight: ${weight};
      font-display: swap;
      src: url('/fonts/inter-${alphabet}-wght-${isItalic ? 'italic' : 'normal'}.woff2') format('woff2');
      unicode-range: ${letters};
    }`,
    )
    .join('');
}
