export interface AppleAccount {
  identityToken: string;
  /** Apple tells it only the first time, and only in parts that the user agrees to. */
  fullName: { givenName: string | null; familyName: string | null } | null;
}
