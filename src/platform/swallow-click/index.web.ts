/**
 * For whatever is moved along: to a browser, a mouse that then lets go above a button has pressed it. That
 * click comes right behind.
 */
export function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  const takeClicksAgain = () =>
    setTimeout(() => document.removeEventListener('click', swallow, true));
  document.addEventListener('click', swallow, true);
  for (const end of ['pointerup', 'pointercancel'])
    document.addEventListener(end, takeClicksAgain, { capture: true, once: true });
}
