type Size = { width: number; height: number };

/** What a camera sees with a picture held in front of it, or nothing but a wall. */
export async function filmPicture(
  address: string | undefined,
  { width, height }: Size,
): Promise<MediaStream> {
  const picture = address
    ? Object.assign(new Image(), { crossOrigin: 'anonymous', src: address })
    : undefined;
  await picture?.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d')!;

  function draw() {
    context.fillStyle = '#6f757e';
    context.fillRect(0, 0, width, height);
    if (!picture) return;
    const scale = Math.min(width / picture.width, height / picture.height) * 0.8;
    const [across, down] = [picture.width * scale, picture.height * scale];
    context.drawImage(picture, (width - across) / 2, (height - down) / 2, across, down);
  }
  const stream = canvas.captureStream();
  // Only what is drawn anew makes another picture of the film.
  const timer = setInterval(() => (stream.active ? draw() : clearInterval(timer)), 50);
  return stream;
}
