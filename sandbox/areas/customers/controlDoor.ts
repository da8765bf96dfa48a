import type { User } from '@/core/store/records';
import { addAccount, changeUser, getAccount, userRecord } from '../../core/accounts';
import { command } from '../../core/controlDoor';
import { tell } from '../../core/realtime';
import { copyEverything, newId } from '../../core/records';
import { HttpError } from '../../core/refusals';
import { currentToken } from '../../core/sessions';
import { lastCode } from './codes';
import { issueIdentity } from './identities';

type NewCustomer = Partial<User> & { password?: string; like?: number };

command<NewCustomer>('POST /customers', ({ body: { password = 'pass 12', like, ...fields } }) => {
  const id = newId();
  const model = like ? getAccount(like).user : {};
  const contact = { email: `customer${id}@example.com`, phoneNumber: newPhoneNumber(id, model) };
  const name = `Customer ${id}`;
  addAccount({ user: { name, ...model, ...contact, ...fields, id }, password, isOnCommand: true });
  if (like) copyEverything(like, id);
  changeUser(id, fields);
  return { ...userRecord(id), 'auth-token': currentToken(id) };
});

function newPhoneNumber(id: number, { phoneNumber }: Partial<User>): string {
  return phoneNumber?.startsWith('+673')
    ? `+673${String(id).padStart(7, '7')}`
    : `+601${String(id).padStart(8, '1')}`;
}

command<Partial<User>>('POST /customers/:id', ({ params, body }) => {
  const id = Number(params.id);
  const { isBlocked } = getAccount(id).user;
  changeUser(id, body);
  const { user } = getAccount(id);
  if (user.isBlocked !== isBlocked) {
    tell(id, {
      event_name: 'USER_BLOCKED',
      user_id: id,
      is_blocked: user.isBlocked,
      blockedReason: user.blockedReason,
    });
  }
  return userRecord(id);
});

command<{ platform: string; account: string }>(
  'POST /identity',
  ({ body }) => ({ token: issueIdentity(body.platform, body.account) }),
  { isUsedByApp: true },
);

command('GET /code', ({ query }) => {
  const code = lastCode(query.to);
  if (!code) throw new HttpError(404, `No code has been sent to ${query.to}.`);
  return { code };
});
