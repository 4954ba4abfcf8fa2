const site =
  /^(https?:\/\/)?(www\.)?(youtube\.com|youtu\.be)\/(watch\?v=|embed\/|v\/|shorts\/)?[\w-]{11}(\?[^#\s]*)?$/;

/** Whether an address is a page of the video site rather than a video. */
export const isYouTubeUrl = (address = ''): boolean => site.test(address);
