const WIDE = 'wide-table';

/** Whether a swipe that begins here scrolls a table. */
export const isOnWideTable = (place: EventTarget | null) =>
  place instanceof Element && place.closest(`.${WIDE}`) !== null;

/**
 * Puts each table of a text into a box, in which a table that is too wide scrolls. The grid keeps the table from
 * widening what surrounds the text. Returns a function that stops watching the boxes.
 */
export const scrollTables = (text: HTMLElement) => {
  const observer = new ResizeObserver(boxes => {
    for (const { target: box } of boxes) {
      const isWide = box.scrollWidth > box.clientWidth;
      box.classList.toggle(WIDE, isWide);
      // The keyboard can scroll only what takes the focus.
      if (isWide) box.setAttribute('tabindex', '0');
      else box.removeAttribute('tabindex');
    }
  });
  for (const table of text.querySelectorAll('table:not(table table)')) {
    const box = document.createElement('div');
    Object.assign(box.style, {
      display: 'grid',
      gridTemplateColumns: 'minmax(0, 1fr)',
      justifyItems: 'start',
      overflowX: 'auto',
      // Columns would otherwise shrink to single letters.
      overflowWrap: 'break-word',
    });
    table.replaceWith(box);
    box.append(table);
    observer.observe(box);
  }
  return () => observer.disconnect();
};
