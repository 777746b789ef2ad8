import { phone } from './phone';

export const canOpenLink = async (address: string): Promise<boolean> => URL.canParse(address);

export async function openLink(address: string): Promise<void> {
  phone.openedLinks.push(address);
}
