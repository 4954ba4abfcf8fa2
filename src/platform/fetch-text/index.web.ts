import type { FetchText } from './types';

export type { FetchText, TextAnswer, TextRequest } from './types';

export const fetchText: FetchText = (address, request) => fetch(address, request);
