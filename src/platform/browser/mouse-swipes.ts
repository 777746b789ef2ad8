const CLICK_TOLERANCE = 5;

/**
 * A finger swipes a row of cards and most mice cannot, so a row follows a mouse that drags it, and goes on to its
 * next stop when let go.
 */
export function letMouseSwipe() {
  document.addEventListener('pointerdown', (down) => {
    const row = down.pointerType === 'mouse' && down.button === 0 && findRow(down.target as Element);
    if (!row) return;
    const from = row.scrollLeft;
    const listeners = new AbortController();
    const { signal } = listeners;
    let distance = 0;

    document.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    document.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
    document.addEventListener(
      'pointermove',
      ({ clientX }) => {
        if (distance === 0 && Math.abs(down.clientX - clientX) < CLICK_TOLERANCE) return;
        distance = down.clientX - clientX;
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
      glide(row, from + 2 * distance);
    };
    document.addEventListener('pointerup', release, { signal });
    document.addEventListener('pointercancel', release, { signal });
  });
}

function findRow(element: Element | null): HTMLElement | null {
  if (!element || element.closest('[role=slider]')) return null;
  for (let row = element as HTMLElement | null; row; row = row.parentElement) {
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
