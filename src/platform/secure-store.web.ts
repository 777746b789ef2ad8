// A browser has no safe place, and the application keeps secrets on iOS only.
export async function getSecureItem(_key: string): Promise<string | null> {
  return null;
}

export async function setSecureItem(_key: string, _text: string): Promise<void> {}

export async function deleteSecureItem(_key: string): Promise<void> {}
