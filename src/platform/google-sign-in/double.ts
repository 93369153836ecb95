export interface GoogleAccount {
  idToken: string;
  email: string;
  nonce?: string;
}

/** The account that the player chooses next; none leaves the choice. For tests to set. */
export const google: { account?: GoogleAccount } = {};

export const handOverAnswer = (): boolean => false;

export const chooseGoogleAccount = async (_hint?: string): Promise<GoogleAccount | undefined> =>
  google.account;
