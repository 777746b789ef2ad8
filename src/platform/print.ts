import { printToFileAsync } from 'expo-print';

/** In points: a phone prints on the size it is told, not on the one that the document asks for. */
export const A4 = { width: 595, height: 842 };

/** Prints an HTML document to a PDF file and returns its address. */
export async function printToFile(html: string, paper?: typeof A4): Promise<string> {
  // Android would enlarge the texts, and only them, as the user likes them on the screen.
  const { uri } = await printToFileAsync({ html, textZoom: 100, ...paper });
  return uri;
}
