/** A page can't open its browser's settings. */
export async function openSettings(): Promise<void> {
  console.info("Permissions are changed in the browser's address bar.");
}
