/** Saves what was drawn as a file of this page. */
export async function saveCanvas(canvas: HTMLCanvasElement, type = 'image/jpeg') {
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.92));
  if (!file) throw new Error('The picture could not be saved');
  return { uri: URL.createObjectURL(file), width: canvas.width, height: canvas.height };
}
