export type MediaAsset = {
  uri: string;
  /** "image/jpeg", "video/mp4" and the like. */
  type: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
};

/** Without assets when the member chose nothing. */
export type Picked = {
  assets?: MediaAsset[];
  /** An Android phone before the tenth version opens its camera only for who may write to the storage. */
  isStorageRefused?: boolean;
};

export type PickOptions = {
  mediaType: 'photo' | 'video' | 'mixed';
  /** The picker's own limit when left out. */
  selectionLimit?: number;
  /** The largest size of a picture; 0 leaves it as it is. */
  maxWidth: number;
  maxHeight: number;
  /** Of a picture, from 0 to 1. */
  quality: number;
  formatAsMp4: boolean;
  videoQuality: 'low' | 'medium' | 'high';
};

export type CompressedFile = { uri: string; type: string };
export type Box = { maxWidth?: number; maxHeight?: number };

export type MediaFacility = {
  pickFromLibrary(options: PickOptions): Promise<Picked>;
  pickFromCamera(options: PickOptions): Promise<Picked>;
  compressImage(uri: string, box?: Box): Promise<CompressedFile>;
  /** Aims at a file of at most so many bytes. */
  compressVideo(uri: string, options: { maxSize: number }): Promise<CompressedFile>;
  /** A picture of a video's beginning. */
  stillOf(video: string): Promise<string>;
};
