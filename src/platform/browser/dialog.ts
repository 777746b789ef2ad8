import type { AlertButton } from '../alert';

const DOUBLE_TAP = 500;

const STYLES = `
.verdlet-alert { width: min(304px, calc(100vw - 48px)); padding: 0; border: 0; border-radius: 24px; overflow: hidden;
  color: #262626; background: #fff; box-shadow: 0 24px 64px rgb(0 0 0 / 28%); text-align: center;
  font-family: SF-Pro-Display-Regular, system-ui, sans-serif; }
.verdlet-alert::backdrop { background: rgb(0 0 0 / 48%); }
.verdlet-alert[open] { animation: verdlet-alert 160ms ease-out; }
@keyframes verdlet-alert { from { opacity: 0; transform: scale(0.94); } }
.verdlet-alert h2 { margin: 24px 24px 0; font-size: 17px; line-height: 24px; font-weight: 600; }
.verdlet-alert p { margin: 8px 24px 0; font-size: 14px; line-height: 20px; color: #5d5d5d;
  white-space: pre-line; text-wrap: balance; overflow-wrap: anywhere; }
.verdlet-alert menu { display: flex; gap: 8px; margin: 24px 16px 16px; padding: 0; }
.verdlet-alert menu.tall { flex-direction: column; }
.verdlet-alert button { flex: 1; min-height: 44px; padding: 10px 12px; border: 0; border-radius: 14px; cursor: pointer;
  font: 600 15px/20px SF-Pro-Display-Semibold, system-ui, sans-serif; color: #fff; background: #007aff; }
.verdlet-alert button.cancel { color: #262626; background: #f3f3f3; }
.verdlet-alert button.destructive { background: #f04438; }
.verdlet-alert button:focus-visible { outline: 3px solid #83dfff; outline-offset: 2px; }
@media (prefers-reduced-motion: reduce) { .verdlet-alert[open] { animation: none; } }
`;

function element<K extends keyof HTMLElementTagNameMap>(tag: K, text: string, className = '') {
  return Object.assign(document.createElement(tag), { textContent: text, className });
}

/**
 * Shows an alert above everything else. It lies outside React, so that any code may open one. The browser's
 * own dialog keeps the focus inside and gives it back; Escape presses the cancel button.
 */
export function openDialog(title: string, message: string | undefined, buttons: AlertButton[]): void {
  const dialog = element('dialog', '', 'verdlet-alert');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const openedAt = performance.now();

  function close(pressed?: AlertButton): void {
    dialog.close();
    dialog.remove();
    pressed?.onPress?.();
  }

  const row = element('menu', '', buttons.length > 2 ? 'tall' : '');
  for (const button of buttons) {
    const control = element('button', button.text, button.style);
    // The second half of a double tap would press what came to lie under the finger. Counted by when the press was,
    // as a busy device tells of it late.
    control.onclick = ({ timeStamp }) => {
      if (timeStamp - openedAt > DOUBLE_TAP) close(button);
    };
    row.append(control);
  }

  dialog.append(element('style', STYLES), element('h2', title));
  if (message) dialog.append(element('p', message));
  dialog.append(row);
  dialog.oncancel = (event) => {
    event.preventDefault();
    const cancel = buttons.find(({ style }) => style === 'cancel');
    if (cancel || buttons.length === 1) close(cancel ?? buttons[0]);
  };
  document.body.append(dialog);
  dialog.showModal();
  // Who presses by program waits for a button that can be pressed.
  row.style.pointerEvents = 'none';
  setTimeout(() => row.style.removeProperty('pointer-events'), DOUBLE_TAP);
  // Enter must never delete anything by surprise.
  const safest = row.querySelector<HTMLButtonElement>('.destructive') ? '.cancel' : 'button:last-child';
  row.querySelector<HTMLButtonElement>(safest)?.focus();
}
