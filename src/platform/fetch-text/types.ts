export type TextRequest = Pick<RequestInit, 'method' | 'headers' | 'credentials' | 'signal'> & {
  body?: string;
};

export type TextAnswer = Pick<
  Response,
  'ok' | 'status' | 'statusText' | 'url' | 'headers' | 'text'
>;

/** Asks as `fetch` does, where texts alone are sent and read. */
export type FetchText = (address: string, request?: TextRequest) => Promise<TextAnswer>;
