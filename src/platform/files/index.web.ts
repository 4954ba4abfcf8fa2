const open = async (address: string): Promise<Blob> => (await fetch(address)).blob();

/** The whole content of a file that the member chose in this tab. */
export async function readAsBase64(address: string): Promise<string> {
  const file = await open(address);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** In bytes. */
export const fileSize = async (address: string): Promise<number> => (await open(address)).size;

/** They go with the page. */
export const forgetMedia = async (): Promise<void> => undefined;
