/** A browser makes its PDF in the print dialog, which `shareFile` opens on the document returned here. */
export async function printToFile(html: string): Promise<string> {
  return URL.createObjectURL(new Blob([html], { type: 'text/html' }));
}
