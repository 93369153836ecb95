import { jwtVerify, SignJWT } from 'jose';

type Purpose = 'id' | 'refresh' | 'verify' | 'reset' | 'google' | 'upload';
export type Tokens = ReturnType<typeof createTokens>;

/** Signed texts that the server hands out and takes back, each for one purpose. */
export const createTokens = (key: Uint8Array) => ({
  sign: (purpose: Purpose, subject: string, lifetime: string, claims: Record<string, unknown> = {}) =>
    new SignJWT(claims)
      .setProtectedHeader({ alg: 'HS256' })
      .setAudience(purpose)
      .setSubject(subject)
      .setIssuedAt()
      .setExpirationTime(lifetime)
      .sign(key),

  /** The claims, or nothing when the token is forged, expired or made for another purpose. */
  async verify(purpose: Purpose, token: unknown) {
    const options = { algorithms: ['HS256'], audience: purpose };
    return (await jwtVerify(String(token), key, options).catch(() => undefined))?.payload;
  },
});
