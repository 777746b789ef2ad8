/** Saves what was drawn as a JPEG file of this page. */
export async function saveCanvas(canvas: HTMLCanvasElement) {
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.92));
  if (!file) throw new Error('The picture could not be saved');
  return { uri: URL.createObjectURL(file), width: canvas.width, height: canvas.height };
}
