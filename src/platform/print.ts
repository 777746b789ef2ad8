import { printToFileAsync } from 'expo-print';

/** Prints an HTML document to a PDF file and returns its address. */
export async function printToFile(html: string): Promise<string> {
  const { uri } = await printToFileAsync({ html });
  return uri;
}
