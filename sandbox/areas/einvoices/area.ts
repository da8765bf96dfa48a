import type { EinvoiceRequest } from '@/features/orders/einvoiceApi';
import { call, done, paged } from '../../core/calls';
import { newestFirst } from '../../core/dates';
import { awaitOtherSide } from '../../core/otherSide';
import { refuse } from '../../core/refusals';
import { bills, einvoices } from './einvoices';

const optional = ['sstRegistrationNo', 'email'];

call<EinvoiceRequest>('POST /customer/einvoice/create', 'customer', ({ user, body }) => {
  const { orderType, orderId } = body;
  const isIncomplete = Object.entries(body).some(([name, value]) => !value && !optional.includes(name));
  if (isIncomplete) refuse('Please fill in all the fields marked with a star.');
  if (!isBilled(orderType)) refuse('There are no e-invoices for this order.');
  const invoice = einvoices.add({
    ...bills[orderType](orderId, user.id),
    userId: user.id,
    orderId,
    orderType,
    status: 'pending',
    dateAdded: new Date().toISOString(),
    invoiceUrl: null,
  });
  awaitOtherSide(einvoices, invoice);
  return done('E-Invoice request submitted successfully');
});

const isBilled = (orderType: string): orderType is keyof typeof bills => Object.hasOwn(bills, orderType);

type Wanted = { status: string; startDate: string | null; endDate: string | null };

/** Newest first. */
call<Wanted>(
  'POST /customer/einvoice/record/byuserId/:userId/:page',
  'guest',
  ({ user, params, body: { status: wanted, startDate, endDate } }) => {
    const found = einvoices.all(user.id).filter(({ status, dateAdded }) => {
      const day = dateAdded.slice(0, 10);
      const isInPeriod = (!startDate || day >= startDate) && (!endDate || day <= endDate);
      return isInPeriod && (wanted === 'all' || wanted === status);
    });
    found.sort(newestFirst);
    const { page: pageNo, ...rest } = paged(found, { ...params, limit: '10' });
    return { ...rest, pageNo };
  },
);
