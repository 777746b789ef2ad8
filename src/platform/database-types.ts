/** A child of a node in the database. */
export interface Entry {
  key: string;
  value: unknown;
}
