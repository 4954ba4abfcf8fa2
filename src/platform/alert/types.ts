export type ShortMessage = { show: boolean; message: string };
