/*
 * Renders the bank's page as one HTML string. Most buttons post a status to the gateway and then
 * open the return address with a matching code, while Decline opens its address without posting,
 * so the order keeps its status.
 */
import type { FpxBank } from '@/features/payments/bank/fpxApi';

/** The page on which the customer approves the payment. It has a button for every outcome. */
export function bankPage({ id, name, logo }: FpxBank, amount: string, orderId: string): string {
  // Each call builds a full address for one outcome, and outcomes differ just in `fpx_txnStatus`
  // and, at most, the time.
  const returnAddress = (status: string) =>
    `/v1/fpx/return?${new URLSearchParams({
      fpx_txnStatus: status,
      fpx_txnTime: fpxTime(),
      fpx_amount: amount,
      fpx_sellerOrderNo: orderId,
      fpx_fpxTxnId: `FPX${orderId}`,
      fpx_buyerBankId: id,
    })}`;
  // In the page's script, `answer` waits for its POST before it leaves, so the status is stored by
  // the time the app sees the return address. Without an address the page stays where it is.
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${name}</title>
    <link rel="stylesheet" href="/pages/style.css" />
  </head>
  <body>
    ${logo && `<img src="${logo}" alt="" width="56" height="56" />`}
    <h1>${name}</h1>
    <p class="soft">This bank belongs to the sandbox. No money moves.</p>
    <dl class="card">
      <dt>Pay to</dt><dd>Zavito</dd>
      <dt>Order</dt><dd>${orderId}</dd>
      <dt>Amount</dt><dd>RM ${amount}</dd>
    </dl>
    <main class="choices">
      <button onclick="answer('paid', '${returnAddress('00')}')">Approve</button>
      <button onclick="location = '${returnAddress('51')}'">Decline</button>
      <button onclick="answer('pending', '${returnAddress('09')}')">Approve in 20 seconds</button>
      <button onclick="answer('undecided', '${returnAddress('99')}')">Wait for a second approval</button>
      <button onclick="fallSilent()">No answer</button>
      <button onclick="answer('paid').then(fallSilent)">Approve without an answer</button>
      <button onclick="answer('paid', '/v1/fpx/return?order=${orderId}&bank=${id}')">Approve with a JSON return</button>
    </main>
    <script>
      async function answer(status, returnAddress) {
        await fetch('/fpx/${orderId}/' + status, { method: 'POST' });
        if (returnAddress) location = returnAddress;
      }
      function fallSilent() {
        document.querySelector('main').textContent = 'Please wait...';
      }
    </script>
  </body>
</html>`;
}

/** Year to second in 14 digits. */
export function fpxTime(): string {
  // The ISO text has 17 digits, the last three being milliseconds, which the cut removes. The time
  // is in UTC.
  return new Date().toISOString().replace(/\D/g, '').slice(0, 14);
}
