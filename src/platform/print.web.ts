export const A4 = { width: 595, height: 842 };

/** A browser makes its PDF in the print dialog, which `shareFile` opens on the document returned here. */
export async function printToFile(html: string, _paper?: typeof A4): Promise<string> {
  return URL.createObjectURL(new Blob([html], { type: 'text/html' }));
}
