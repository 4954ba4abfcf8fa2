import type { ShortMessage } from './types';

const look = {
  dialog: 'border:0;border-radius:14px;padding:0;width:270px;font:17px system-ui;text-align:center',
  title: 'margin:0;padding:20px 16px;font-weight:600;font-size:inherit',
  button:
    'width:100%;min-height:44px;border:0;border-top:1px solid #ccc;background:none;color:#0059c9;font:inherit',
};

/** The system's own small alert: a title and a button that closes it. */
export function showAlert(title: string): void {
  if (!globalThis.document) return;
  const dialog = document.createElement('dialog');
  const heading = document.createElement('h1');
  const button = document.createElement('button');
  heading.textContent = title;
  button.textContent = 'OK';
  dialog.style.cssText = look.dialog;
  heading.style.cssText = look.title;
  button.style.cssText = look.button;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.append(heading, button);
  button.addEventListener('click', () => dialog.close());
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  dialog.showModal();
}

/** A word in passing. */
export function toast({ show, message }: ShortMessage): void {
  if (show) showAlert(message);
}
