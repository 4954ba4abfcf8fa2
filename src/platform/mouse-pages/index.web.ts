import { swallowClick } from '../swallow-click';

/** Less than this is a press. */
const slack = 8;
/** Of a page: pulled further, the next one comes. */
const enough = 0.2;

/**
 * For a scroll area whose pages lie side by side: `<ScrollView horizontal pagingEnabled {...mousePages}>`.
 * A browser turns them for fingers, but not for a mouse.
 */
export const mousePages = {
  onMouseDown({ currentTarget: area, pageX: from }: MouseEvent & { currentTarget: HTMLElement }) {
    const start = area.scrollLeft;
    let pulled = 0;

    function move({ pageX }: MouseEvent) {
      if (!pulled && Math.abs(from - pageX) < slack) return;
      if (!pulled) {
        swallowClick();
        area.style.scrollSnapType = 'none';
      }
      pulled = from - pageX;
      area.scrollLeft = start + pulled;
    }
    function letGo() {
      removeEventListener('mousemove', move);
      if (!pulled) return;
      const page = area.clientWidth;
      const step = Math.abs(pulled) > enough * page ? Math.sign(pulled) : 0;
      const left = (Math.round(start / page) + step) * page - area.scrollLeft;
      area.scrollBy({ left, behavior: 'smooth' });
      // Before the page has arrived, the browser would jump there.
      setTimeout(() => (area.style.scrollSnapType = ''), 500);
    }
    addEventListener('mousemove', move);
    addEventListener('mouseup', letGo, { once: true });
  },
};
