import { phone } from './phone';

export async function announce(text: string): Promise<void> {
  phone.announced.push(text);
}

export const timeToPress = async (time: number): Promise<number> => Math.max(time, phone.timeToPress);
