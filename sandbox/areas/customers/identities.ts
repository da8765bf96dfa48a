import { randomBytes } from 'node:crypto';

/** Identity tokens of Google and Apple, with their owners. */
const identities = new Map<string, string>();

export function issueIdentity(platform: string, account: string): string {
  const token = randomBytes(24).toString('base64url');
  identities.set(token, `${platform} ${account}`);
  return token;
}

export function isIdentityOf(token: string, platform: string, account: string): boolean {
  return identities.get(token) === `${platform} ${account}`;
}
