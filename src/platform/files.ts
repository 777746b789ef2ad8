export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Adds a local file to a form. The request finds its content type by itself. */
export async function appendFile(form: FormData, field: string, file: FilePart): Promise<void> {
  // The phone's network layer reads the file behind this record; its types know only the browser's Blob.
  form.append(field, file as unknown as Blob);
}

/** The extension of a local file, as it is written there; "jpg" when the address has none. */
export async function fileExtension(uri: string): Promise<string> {
  return /\.(\w+)$/.exec(uri)?.[1] ?? 'jpg';
}
