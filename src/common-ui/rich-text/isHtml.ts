const tag = /<[a-z]+\d?(\s+[\w-]+=("[^"]*"|'[^']*'))*\s*\/?>/i;
const characterReference = /&#?\w+;/;

/** Whether a text is written for a page: it opens a tag, or names a sign. */
export const isHtml = (text: string | null | undefined) =>
  !!text && (tag.test(text) || characterReference.test(text));
