/**
 * The glyphs that screens use all the time, as lines on a 24 by 24 grid. They are drawn at once, where a
 * font of a megabyte would have to come first.
 */
export const strokes: Partial<Record<string, string>> = {
  close: 'M6 6l12 12M18 6L6 18',
  'close-outline': 'M6 6l12 12M18 6L6 18',
  check: 'M5 12.5l4.5 4.5L19 7.5',
  'check-bold': 'M5 12.5l4.5 4.5L19 7.5',
  'chevron-left': 'M15 5l-7 7 7 7',
  'chevron-right': 'M9 5l7 7-7 7',
  'chevron-up': 'M5 15l7-7 7 7',
  'chevron-down': 'M5 9l7 7 7-7',
  'menu-down': 'M7 10l5 5 5-5',
  refresh: 'M19 12a7 7 0 11-2-4.9M19.5 3.5v4h-4',
  'open-in-new':
    'M14 4.5h5.5V10M19.5 4.5L11 13M17.5 13.5V18a1.5 1.5 0 01-1.5 1.5H6A1.5 1.5 0 014.5 18V8A1.5 1.5 0 016 6.5h4.5',
  'calendar-month-outline':
    'M6 5.5h12a2 2 0 012 2V18a2 2 0 01-2 2H6a2 2 0 01-2-2V7.5a2 2 0 012-2zM4 10h16M8 3v4M16 3v4M8 13.5h.01M12 13.5h.01M16 13.5h.01M8 16.8h.01M12 16.8h.01',
  'clock-time-five-outline': 'M12 3.5a8.5 8.5 0 100 17 8.5 8.5 0 000-17zM12 7.5V12l2.3 3.6',
};
