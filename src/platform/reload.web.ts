/** Starts the application again from the beginning. */
export async function reloadApp(): Promise<void> {
  location.reload();
}
