/*
 * Carries a payment from the app to a bank and back. An order is first priced and kept, then
 * initiated, which hands the app a set of form fields to post to the gateway. The gateway answers
 * with the bank's page, whose buttons post a status back here. The `forms` map links the two
 * middle steps: the gateway takes just what initiate stored for that order. The real order comes
 * from the hooks of `temporaryOrders` when the status turns to paid.
 */
import { addRoutes, call, checkNames, reply } from '../../core/calls';
import { act, awaitOtherSide } from '../../core/otherSide';
import { refuse } from '../../core/refusals';
import { bankPage, fpxTime } from './bankPage';
import { banks } from './banks';
import { keepOrder, type Product, type TemporaryOrder, temporaryOrders } from './temporaryOrders';

type Kept = { metaData: { order_type: Product; orderData: string | object } };

// The order may arrive as JSON text or as an object, and both become an object before the names
// are checked. `keepOrder` sets the price from the seller's offer, not from the app.
call<Kept>('POST /orders/fpx/createTempOrder', 'customer', ({ user, body: { metaData } }) => {
  const { order_type, orderData } = metaData;
  const order = typeof orderData === 'string' ? JSON.parse(orderData) : orderData;
  checkNames(user, order);
  return { tempOrderId: keepOrder(order_type, order, user.id).id };
});

call('GET /fpx/banks', 'guest', () => reply({ success: true, data: banks }));

/** Fields that the bank must receive unchanged and in this order. */
const forms = new Map<number, [name: string, value: string][]>();

type Payment = {
  sellerOrderNo: string;
  amount: number;
  buyerName: string;
  buyerEmail: string;
  buyerBankId: string;
  productDesc: string;
};

call<Payment>('POST /fpx/initiate', 'customer', ({ user, body, request }) => {
  const order = temporaryOrders.get(body.sellerOrderNo, user.id);
  const bank = banks.find(({ id }) => id === body.buyerBankId);
  if (order.status === 'paid') refuse('This has been paid already.');
  if (order.amount !== body.amount) refuse('The price has changed.');
  // An unknown bank id and a bank that is offline, such as RFB0404, end in the same refusal.
  if (!bank || bank.offline) refuse('This bank cannot take payments now.');
  const form = {
    fpx_sellerOrderNo: body.sellerOrderNo,
    fpx_txnAmount: order.amount.toFixed(2),
    fpx_buyerBankId: bank.id,
    fpx_buyerName: body.buyerName,
    fpx_buyerEmail: body.buyerEmail,
    fpx_productDesc: `"${body.productDesc}" <Zavito & partners>`,
  };
  // Initiating again replaces the stored fields, so the gateway then takes the newest form.
  // `Object.entries` keeps the order in which the fields were written above.
  forms.set(order.id, Object.entries(form));
  return reply({
    success: true,
    data: { form, arSubmitUrl: `${request.protocol}://${request.host}/fpx/gateway` },
  });
});

const findOrder = (id: unknown) => temporaryOrders.find(Number(id)) ?? refuse('This payment does not exist.');

/** Pages of the banks and their gateway. */
addRoutes((app) => {
  // Parsing into a list of pairs, not an object, keeps order and repeated fields, so the body has
  // the same shape as the entries in `forms`.
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_request, body, done) => done(null, [...new URLSearchParams(body as string)]),
  );

  app.post<{ Body: [string, string][] }>('/fpx/gateway', ({ body }, answer) => {
    const { fpx_sellerOrderNo, fpx_buyerBankId, fpx_txnAmount } = Object.fromEntries(body);
    const bank = banks.find(({ id }) => id === fpx_buyerBankId);
    // Names, values and order all count. For an order that was never initiated the right side is
    // undefined, which no text equals.
    const isIntact = JSON.stringify(body) === JSON.stringify(forms.get(Number(fpx_sellerOrderNo)));
    if (!bank || !isIntact) refuse('The bank got another form than it was sent.');
    answer.type('text/html');
    return answer.send(bankPage(bank, fpx_txnAmount, fpx_sellerOrderNo));
  });

  app.post<{ Params: { orderId: string } & Pick<TemporaryOrder, 'status'> }>(
    '/fpx/:orderId/:status',
    ({ params: { orderId, status } }, answer) => {
      const order = findOrder(orderId);
      // Paid is final: a later status is ignored, so the order cannot be made a second time.
      if (order.status !== 'paid') act(temporaryOrders, order.id, { status });
      awaitOtherSide(temporaryOrders, order);
      return answer.send({});
    },
  );

  /**
   * Most banks put the result into the address, which the app reads without loading the page. For others the
   * page itself shows the result.
   */
  app.get<{ Querystring: { order?: string; bank?: string } }>('/v1/fpx/return', ({ query }) => {
    const { id, amount } = findOrder(query.order);
    return {
      success: true,
      data: {
        transactionDate: fpxTime(),
        amount: amount.toFixed(2),
        sellerOrderNo: String(id),
        fpxTransactionId: `FPX${id}`,
        buyerBankId: query.bank,
        transactionStatus: 'Successful',
        transactionStatusDescription: 'Approved',
        responseCode: '00',
      },
    };
  });
});
