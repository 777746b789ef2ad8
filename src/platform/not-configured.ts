/** Says once, at start, that a hosted service stays off because its key or id is not set. */
export function noteNotConfigured(service: string, setting: string): void {
  console.info(`${service} is off: ${setting} is not set.`);
}
