/**
 * A server's text without what opens something that nobody has pressed: frames, and pages that lead on by
 * themselves. Neither tags nor attributes can be written in any way but by their names, so this finds them
 * wherever they hide.
 */
export const withoutUnpressed = (html: string): string =>
  html.replace(/<(\/?)(i?frame|object|embed)\b/gi, '<$1x-$2').replace(/http-equiv/gi, 'x-equiv');
