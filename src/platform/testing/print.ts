import { phone } from './phone';

export const A4 = { width: 595, height: 842 };

export async function printToFile(html: string): Promise<string> {
  phone.printed.push(html);
  return `file:///print-${phone.printed.length}.pdf`;
}
