export async function reloadApp(): Promise<void> {}
