/** The content behind a `blob:`, `data:` or web address. */
export async function readFile(address: string): Promise<Blob> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${address} cannot be read`);
  return response.blob();
}
