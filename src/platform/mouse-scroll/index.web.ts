import { swallowClick } from '../swallow-click';

/** Less than this is a press. */
const slack = 8;
/** Of a page: pulled further, the next one comes. */
const enough = 0.2;

const isScroller = (part: Element) =>
  part.scrollWidth > part.clientWidth && /auto|scroll/.test(getComputedStyle(part).overflowX);

/** The scroll area around a thing that can be moved sideways. */
function areaAround(thing: EventTarget | null) {
  let part = thing instanceof Element && !thing.closest('input, textarea') ? thing : null;
  while (part && !isScroller(part)) part = part.parentElement;
  return part as HTMLElement | null;
}

function follow({ target, button, pageX: fromX, pageY: fromY }: MouseEvent) {
  const area = button === 0 ? areaAround(target) : undefined;
  if (area) moveAlong(area, fromX, fromY);
}

function moveAlong(area: HTMLElement, fromX: number, fromY: number) {
  const start = area.scrollLeft;
  // Switched off while its page is still on the way.
  const isPaged = !!area.style.scrollSnapType || getComputedStyle(area).scrollSnapType !== 'none';
  let isMoved = false;

  function move({ pageX, pageY }: MouseEvent) {
    const [across, down] = [Math.abs(fromX - pageX), Math.abs(fromY - pageY)];
    if (!isMoved && Math.max(across, down) < slack) return;
    // It moves something else.
    if (!isMoved && down > across) return letGo();
    if (!isMoved) {
      isMoved = true;
      swallowClick();
      area.style.userSelect = 'none';
      if (isPaged) area.style.scrollSnapType = 'none';
    }
    area.scrollLeft = start + fromX - pageX;
  }
  function letGo() {
    removeEventListener('mousemove', move);
    removeEventListener('mouseup', letGo);
    area.style.userSelect = '';
    if (!isMoved || !isPaged) return;
    const page = area.clientWidth;
    const pulled = area.scrollLeft - start;
    const step = Math.abs(pulled) > enough * page ? Math.sign(pulled) : 0;
    const left = (Math.round(start / page) + step) * page - area.scrollLeft;
    area.scrollBy({ left, behavior: 'smooth' });
    // Before the page has arrived, the browser would jump there.
    setTimeout(() => (area.style.scrollSnapType = ''), 500);
  }
  addEventListener('mousemove', move);
  addEventListener('mouseup', letGo);
}

/** A browser moves what lies side by side for fingers, but not for a mouse. From here on it does. */
export const scrollWithMouse = () => addEventListener('mousedown', follow);
