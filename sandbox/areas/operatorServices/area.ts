/*
 * Lets the app browse the operator's services and apply for one. Reading is open to guests, while
 * applying needs a customer and is handed to `apply`.
 */
import type { ZavitoServiceApplication } from '@/features/operator-services/types';
import { call, done } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { apply } from './applications';
import { type OperatorService, operatorServices } from './operatorServices';

type Search = { companyName?: string; sortBy?: 'name_asc' | 'name_desc' | 'newest' };

// The set drops repeated companies and keeps the order in which they first appear.
call('GET /service/provider/zavitoServices/companies/name', 'guest', ({ user }) => [
  ...new Set(operatorServices.all(user.id).map(({ companyName }) => companyName)),
]);

const orders: Record<string, (one: OperatorService, other: OperatorService) => number> = {
  name_asc: (one, other) => one.name.localeCompare(other.name),
  name_desc: (one, other) => other.name.localeCompare(one.name),
  newest: newestFirst,
};

// Without `sortBy` no comparer is found, and the default sort sees equal text for plain objects,
// so the list keeps its order.
call<Search>('POST /service/provider/zavitoServices/getAll', 'guest', ({ user, body }) =>
  operatorServices
    .all(user.id)
    .filter(({ companyName }) => !body.companyName || companyName === body.companyName)
    .sort(orders[body.sortBy ?? '']),
);

call('GET /service/provider/zavitoServices/getById/:id', 'guest', ({ user, params }) =>
  operatorServices.get(params.id, user.id),
);

call<ZavitoServiceApplication>(
  'POST /service/provider/zavitoServices/apply',
  'customer',
  ({ user, body }) => {
    // A refusal thrown here skips the success message below.
    apply(user.id, body);
    return done('Your application has been submitted.');
  },
);
