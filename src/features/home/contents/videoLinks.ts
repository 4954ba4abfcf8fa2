const site =
  /^(https?:\/\/)?(www\.)?(youtube\.com|youtu\.be)\/(watch\?v=|embed\/|v\/|shorts\/)?[\w-]{11}(\?[^#\s]*)?$/;

/** Whether an address is a page of the video site rather than a video. */
export const isYouTubeUrl = (address = ''): boolean => site.test(address);

const id = /^.*(?:youtu.be\/|v\/|u\/\w\/|embed\/|watch\?v=|&v=|shorts\/)([^#&?\n]{11})/;

/** Which video such an address is about; nothing where it names none. */
export const getYouTubeVideoId = (address = ''): string | undefined => id.exec(address)?.[1];
