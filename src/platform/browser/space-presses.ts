/** Space changes a switch, a choice or a tab on every other page; React Native presses only buttons with it. */
export function letSpacePress() {
  document.addEventListener('keydown', (event) => {
    const control = event.target as HTMLElement;
    if (event.key !== ' ' || !control.matches('[role=switch], [role=radio], [role=checkbox], [role=tab]'))
      return;
    event.preventDefault(); // or the page scrolls
    control.click();
  });
}
