import { FPX_DEV_URL, FPX_PROD_URL } from '@/core/config/settings';
import type { FpxBankSelectionParams, FpxResult } from './types';

const RETURN_PATHS = ['/v1/fpx/return', '/api/fpx/return'];

/** The address to which banks return the customer. It must be our own backend's: only that can be trusted. */
export function isReturnAddress(address: string, hosts = [FPX_PROD_URL, FPX_DEV_URL]): boolean {
  const host = hosts.find((host) => host && address.startsWith(`${host}/`));
  if (host === undefined) return false;
  const [path] = address.slice(host.length).split(/[?#]/);
  return RETURN_PATHS.some((returnPath) => path.includes(returnPath));
}

type Payment = Pick<FpxBankSelectionParams, 'amount' | 'sellerOrderNo'> & { buyerBankId: string };

/** Reads the result from a return address, if it has one. */
export function resultInAddress(address: string, payment: Payment): FpxResult | null {
  const fields = queryOf(address);
  const { fpx_txnStatus: status } = fields;
  if (status === undefined) return null;
  const isApproved = status === '00';
  return {
    transactionDate: fields.fpx_txnTime ?? '',
    amount: fields.fpx_amount ?? payment.amount,
    sellerOrderNo: fields.fpx_sellerOrderNo ?? payment.sellerOrderNo,
    fpxTransactionId: fields.fpx_fpxTxnId ?? '',
    buyerBankId: fields.fpx_buyerBankId ?? payment.buyerBankId,
    transactionStatus: isApproved ? 'Successful' : 'Failed',
    transactionStatusDescription: isApproved ? 'Approved' : 'Declined',
    responseCode: status,
  };
}

function queryOf(address: string): Record<string, string | undefined> {
  const [, query = ''] = address.split('#')[0].split('?');
  return Object.fromEntries(
    query.split('&').map((piece) => {
      const [name, ...value] = piece.split('=');
      return [decoded(name), decoded(value.join('='))];
    }),
  );
}

/** A broken escape must not lose the result of a payment, so the text is kept as it is. */
function decoded(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** Runs in the return page, because some banks write the result there as JSON text. */
export const READ_PAGE_SCRIPT = `window.ReactNativeWebView.postMessage(JSON.stringify({
  type: 'fpx_page_loaded',
  url: location.href,
  body: document.body ? document.body.innerText.slice(0, 1000) : '',
})); true;`;

/** Reads the result from the text of a return page, or else from its address. */
export function resultInPage(message: string, address: string, payment: Payment): FpxResult | null {
  const { type, body } = parsed(message) as { type?: string; body?: string };
  if (type !== 'fpx_page_loaded') return null;
  const { success, data } = parsed(body) as { success?: boolean; data?: FpxResult };
  return success && data ? data : resultInAddress(address, payment);
}

function parsed(text = ''): object {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
