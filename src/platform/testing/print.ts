import { phone } from './phone';

export async function printToFile(html: string): Promise<string> {
  phone.printed.push(html);
  return `file:///print-${phone.printed.length}.pdf`;
}
