import type { ChatMessage } from '@/platform/chat-service';
import { type Thread, withMessage, withPage } from './threads';

const message = (index: number) => ({ index }) as ChatMessage;
/** The oldest first, as the service tells a page. */
const page = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, step) => message(from + step));
const thread = (from: number, to: number, isWhole = false): Thread => ({
  messages: page(from, to).reverse(),
  isWhole,
});
const size = 30;

it.each<[string, Thread | undefined, ReturnType<typeof page>, number | undefined, Thread]>([
  ['the first page', undefined, page(31, 60), undefined, thread(31, 60)],
  ['all there is', undefined, page(0, 4), undefined, thread(0, 4, true)],
  ['the next older page, to the end', thread(31, 60), page(1, 30), 31, thread(1, 60)],
  ['what has come meanwhile', thread(0, 60, true), page(33, 62), undefined, thread(0, 62, true)],
  ['one that came while it was asked', thread(31, 61), page(31, 60), undefined, thread(31, 61)],
  ['no gap after a long absence', thread(0, 60, true), page(71, 100), undefined, thread(71, 100)],
])('holds %s', (_what, known, added, before, expected) => {
  expect(withPage(known, added, { size, before })).toEqual(expected);
});

it('puts a message that is late in its place', () => {
  const gap = withMessage(thread(1, 3), message(5));
  expect(withMessage(gap, message(4))).toEqual(thread(1, 5));
});
