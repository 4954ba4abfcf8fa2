/** A photo as the server takes it. */
export type Picture = { base64: string; type: string; fileName?: string };

export const uriOf = ({ type, base64 }: Picture) => `data:${type};base64,${base64}`;
