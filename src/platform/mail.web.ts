export interface Mail {
  recipients: string[];
  subject: string;
  body?: string;
}

/** A browser has no mail composer of its own: callers open a "mailto:" address instead. */
export async function isMailAvailable(): Promise<boolean> {
  return false;
}

export async function composeMail(_mail: Mail): Promise<void> {
  throw new Error('A browser has no mail composer');
}
