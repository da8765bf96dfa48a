/*
 * Checks how the result of a bank payment is read from the return address or from the text of the
 * return page, and which outcome follows from it. Most tests are tables that pair an input with
 * what must come out. The last table sends the same response code through both readers and expects
 * one outcome, so that the two ways back cannot drift apart.
 */
import { isReturnAddress, resultInAddress, resultInPage } from './fpxReturn';
import { outcomeOf } from './outcomeOf';

const host = 'https://api.example.com';

// The refused addresses, apart from about:blank, all contain a return path, but in the query or
// under another host. A plain search for the path in the whole address would accept them.
test.each([
  [`${host}/v1/fpx/return?fpx_txnStatus=00`, true],
  [`${host}/api/fpx/return`, true],
  [`${host}/v1/fpx/banks?next=/v1/fpx/return`, false],
  [`${host}.evil.example/v1/fpx/return?fpx_txnStatus=00`, false],
  ['https://evil.example/v1/fpx/return?fpx_txnStatus=00', false],
  [`https://evil.example/?${host}/v1/fpx/return`, false],
  ['about:blank', false],
])('%s is a return address: %s', (address, expected) => {
  // The hosts are passed in, so these cases do not depend on the configured addresses.
  expect(isReturnAddress(address, [host, ''])).toBe(expected);
});

/**
 * Fills in what an address leaves out. Its amount is a number, which tells it apart from the text
 * '12.50' that an address brings.
 */
const payment = { amount: 12.5, sellerOrderNo: '81', buyerBankId: 'SRB0101' };
const approved = {
  transactionStatus: 'Successful',
  transactionStatusDescription: 'Approved',
  responseCode: '00',
};
const declined = { transactionStatus: 'Failed', transactionStatusDescription: 'Declined' };

// In turn: the address wins over the payment, the payment fills the gaps, and an empty status is
// still a status and counts as declined. Then both + and %20 become spaces while the last of two
// equal fields wins, and a lone % that cannot be decoded is kept as it is.
test.each([
  ['fpx_txnStatus=00&fpx_amount=12.50&fpx_txnTime=20270315143000', { ...approved, amount: '12.50' }],
  ['fpx_txnStatus=51', { ...declined, responseCode: '51', amount: 12.5, sellerOrderNo: '81' }],
  ['fpx_txnStatus=', { ...declined, responseCode: '' }],
  [
    'fpx_txnStatus=00&fpx_buyerBankId=A+B%20C&fpx_sellerOrderNo=1&fpx_sellerOrderNo=2',
    { buyerBankId: 'A B C', sellerOrderNo: '2' },
  ],
  ['fpx_buyerBankId=100%&fpx_txnStatus=00', { ...approved, buyerBankId: '100%' }],
])('the address with %s tells the result', (query, expected) => {
  expect(resultInAddress(`${host}/v1/fpx/return?${query}`, payment)).toMatchObject(expected);
});

// The path alone is not enough: without the status field, the result is null and not a failed
// payment.
test('an address without a status has no result', () => {
  expect(resultInAddress(`${host}/v1/fpx/return?order=81`, payment)).toBeNull();
});

// The second body is a JSON string and not an object. It has neither success nor data, so the
// result comes from the address.
test.each([
  ['the result as its text', { success: true, data: { transactionStatus: 'Successful' } }, '', 'Successful'],
  ['no result but one in its address', 'Thank you', 'fpx_txnStatus=51', 'Failed'],
  ['no result at all', { success: false }, '', undefined],
])('a page with %s', (_what, body, query, expected) => {
  // The body is encoded twice because the page's script sends its text as a field inside a JSON
  // message.
  const message = JSON.stringify({ type: 'fpx_page_loaded', body: JSON.stringify(body) });
  const result = resultInPage(message, `${host}/v1/fpx/return?${query}`, payment);
  expect(result?.transactionStatus).toBe(expected);
});

// The address holds an approved status each time, so null proves that a wrong message ends the
// reading before the address is tried. The text 'null' is valid JSON and would break the
// destructuring if it were not replaced by an empty object.
test.each(['not JSON', 'null', '{"type":"other","body":"{}"}'])('the message %s tells nothing', (message) => {
  expect(resultInPage(message, `${host}/v1/fpx/return?fpx_txnStatus=00`, payment)).toBeNull();
});

test.each([
  ['00', 'approved'],
  ['09', 'pending'],
  ['99', 'pending'],
  ['51', 'refused'],
  ['', 'refused'],
])('on both ways back, the response code "%s" means %s', (responseCode, outcome) => {
  // The status is 'Failed' for 09 and 99 too, so "pending" can come only from the response code.
  const data = { transactionStatus: responseCode === '00' ? 'Successful' : 'Failed', responseCode };
  const message = JSON.stringify({
    type: 'fpx_page_loaded',
    body: JSON.stringify({ success: true, data }),
  });
  // The second address has no status, so that result must come from the message.
  const results = [
    resultInAddress(`${host}/v1/fpx/return?fpx_txnStatus=${responseCode}`, payment),
    resultInPage(message, `${host}/v1/fpx/return`, payment),
  ];
  expect(results.map((result) => result && outcomeOf(result))).toEqual([outcome, outcome]);
});
