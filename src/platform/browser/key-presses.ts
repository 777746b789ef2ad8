const pressedBy: Record<string, string> = {
  ' ': '[role=switch], [role=radio], [role=checkbox], [role=tab]',
  Enter: '[role=link]:not(a)',
};

/** What these keys press on every other page. react-native-web sees to buttons alone (`PressResponder`). */
export function letKeysPress() {
  const press = (event: KeyboardEvent) => {
    const control = event.target as HTMLElement;
    const pressed = pressedBy[event.key];
    if (!pressed || !control.matches(pressed)) return;
    event.preventDefault(); // or the page scrolls
    control.click();
  };
  // First of all: react-native-web stops the keys of a link with more than text, and leaves the press to the browser.
  document.addEventListener('keydown', press, true);
}
