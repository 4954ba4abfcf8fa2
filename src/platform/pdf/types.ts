export type PdfProps = {
  uri: string;
  /** What a screen reader calls the document. */
  title?: string;
  onLoaded: () => void;
  onError: () => void;
};
