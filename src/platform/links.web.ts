export async function canOpenLink(address: string): Promise<boolean> {
  return URL.canParse(address);
}

/** Opens a page in a new tab, and anything else with the program that the system has for it. */
export async function openLink(address: string): Promise<void> {
  const { protocol } = new URL(address);
  if (protocol === 'http:' || protocol === 'https:') open(address, '_blank', 'noopener');
  else if (protocol !== 'javascript:') location.assign(address);
}
