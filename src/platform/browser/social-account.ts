import { getPhoneAnswers, type SocialAccount } from './phone-answers';

const SOMEBODY: SocialAccount = { sub: 'daisy', email: 'daisy@example.com', name: 'Daisy Greenwood' };

/**
 * The account that the user "chooses", as the text that the local sign-in service takes in place of a
 * provider's token; null when the user cancels.
 */
export async function chooseSocialAccount(provider: 'google' | 'facebook' | 'apple'): Promise<string | null> {
  const { [provider]: account = SOMEBODY } = getPhoneAnswers().socialSignIn ?? {};
  if (account?.error) throw new Error(account.error);
  return account && JSON.stringify(account);
}
