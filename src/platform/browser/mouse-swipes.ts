const CLICK_TOLERANCE = 5;

/**
 * A finger swipes a row of cards and most mice cannot, so a row follows a mouse that drags it, and goes on to its
 * next stop when let go. A wheel follows from value to value.
 */
export function letMouseSwipe() {
  // A picture that is dragged away would take with it the press of an unsteady hand.
  document.addEventListener('dragstart', (event) => event.preventDefault());
  document.addEventListener('pointerdown', keepForField, true);
  document.addEventListener('pointerdown', (down) => {
    const row = down.pointerType === 'mouse' && down.button === 0 && findRow(down.target as Element);
    if (!row) return;
    const isTurned = isWheel(row);
    const from = isTurned ? row.scrollTop : row.scrollLeft;
    const listeners = new AbortController();
    const { signal } = listeners;
    let distance = 0;

    document.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
    document.addEventListener(
      'pointermove',
      ({ clientX, clientY }) => {
        const pull = isTurned ? down.clientY - clientY : down.clientX - clientX;
        if (distance === 0 && Math.abs(pull) < CLICK_TOLERANCE) return;
        distance = pull;
        // The browser itself holds a wheel to whole values.
        if (isTurned) return row.scroll({ top: from + distance, behavior: 'smooth' });
        row.style.scrollSnapType = 'none';
        row.scrollLeft = from + distance;
      },
      { signal },
    );
    const release = () => {
      listeners.abort();
      if (distance === 0) return;
      ignoreNextClick();
      // A short pull is meant for the next stop, as the momentum of a swipe would have it.
      if (!isTurned) glide(row, from + 2 * distance);
    };
    document.addEventListener('pointerup', release, { signal });
    document.addEventListener('pointercancel', release, { signal });
  });
}

/** A mouse that selects text must move neither the row nor the sheet that holds the field. */
function keepForField(down: PointerEvent) {
  const isInField = (down.target as Element).matches('input, textarea');
  if (isInField && down.pointerType === 'mouse') down.stopPropagation();
}

const isWheel = (element: Element) => element.matches('[role=slider] > *');

function findRow(element: Element): HTMLElement | null {
  // The knob of a slider follows the mouse by itself.
  if (element.matches('[role=slider]')) return null;
  for (let row = element as HTMLElement | null; row; row = row.parentElement) {
    if (isWheel(row)) return row;
    if (row.scrollWidth > row.clientWidth && /auto|scroll/.test(getComputedStyle(row).overflowX)) return row;
  }
  return null;
}

/** Goes on to the stop nearest to `aim`, or just there in a row without stops. */
function glide(row: HTMLElement, aim: number) {
  const origin = row.getBoundingClientRect().left - row.scrollLeft;
  const end = row.scrollWidth - row.clientWidth;
  const stops = Array.from(row.firstElementChild?.children ?? [])
    .filter((child) => getComputedStyle(child).scrollSnapAlign !== 'none')
    .map((child) => Math.min(child.getBoundingClientRect().left - origin, end))
    .sort((one, other) => Math.abs(one - aim) - Math.abs(other - aim));

  // Left on, the browser's own stops would pull the row back first.
  const restoreStops = () => row.style.removeProperty('scroll-snap-type');
  row.addEventListener('scrollend', restoreStops, { once: true });
  // Not `scrollTo`, in whose place react-native-web puts its own.
  row.scroll({ left: stops[0] ?? aim, behavior: 'smooth' });
}

/** The button that the drag began on must not take its end for a press. */
function ignoreNextClick() {
  const ignore = (event: Event) => event.stopPropagation();
  addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', ignore, { capture: true }));
}
