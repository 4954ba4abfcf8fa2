import { formatPoint, unknownFigure, toldFigure } from '@/core';

/** "1,250 pts". What the server doesn't tell is no 0. */
export function pointsTold(points: unknown): string {
  const figure = toldFigure(points);
  return figure === undefined ? unknownFigure : formatPoint(figure);
}
