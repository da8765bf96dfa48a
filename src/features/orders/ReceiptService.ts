import { type PlatformVariant, platformVariant, systemVersion } from '@/core/config/platformVariant';
import { PROD_URL } from '@/core/config/settings';
import { deleteFile, htmlToPdf, writeTextFile } from '@/core/platform/files';
import { shareOut } from '@/core/platform/links';
import { requestPermissions } from '@/core/platform/permissions';
import { print } from '@/core/utils/print';
import type { FoodOrder } from '@/features/checkout/types';
import { generateFoodOrderHTML } from './components/receipt/foodOrder';
import { html } from './components/receipt/html';
import { generateParcelOrderHTML } from './components/receipt/parcelOrder';
import { section } from './components/receipt/parts';
import { generatePaymentSummaryHTML } from './components/receipt/paymentSummary';
import { receiptStyle } from './components/receipt/receiptStyle';
import { now, orderDate } from './components/receipt/times';
import type { ParcelOrder } from './types';

export type ReceiptOrderData = { order: FoodOrder | { parcel: ParcelOrder } };

type ReceiptShareResult = { success: boolean; message?: string; error?: string; filePath?: string };

/** In points. */
const A4 = { width: 595, height: 842, margin: 20 };
/** From this API level on, Android apps need no permission to write their own files. */
const LEVEL_WITHOUT_STORAGE_PERMISSION = 29;

/** Creates and shares receipts. They are always in English. */
export const ReceiptService = {
  async requestStoragePermission(variant: PlatformVariant = platformVariant, version = systemVersion) {
    if (variant === 'ios' || version >= LEVEL_WITHOUT_STORAGE_PERMISSION) return true;
    const [answer] = await requestPermissions(['writeStorage']).catch(() => ['denied']);
    return answer === 'granted';
  },

  generateReceiptHTML({ order }: ReceiptOrderData): string {
    const record = 'parcel' in order ? order.parcel : order;
    const page = html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>Receipt</title>
          ${receiptStyle}
        </head>
        <body>
          <main>
            <header>
              <object data="${PROD_URL}/imagesData/others/zavitoapp.jpg" type="image/jpeg" width="50" height="50" aria-label="Zavito"></object>
              <div class="brand">Zavito</div>
              <h1>Receipt</h1>
              <p>#${referenceOf({ order })}</p>
              <p>${orderDate(record)}</p>
            </header>
            ${'parcel' in order ? generateParcelOrderHTML(order.parcel) : generateFoodOrderHTML(order)}
            ${section('Payment Summary', generatePaymentSummaryHTML(record), 'summary')}
            <footer>Thank you for your order 💙<br />Generated on ${now()}</footer>
          </main>
        </body>
      </html>`;
    return String(page);
  },

  shareReceiptAsPDF(data: ReceiptOrderData): Promise<ReceiptShareResult> {
    return share(data, {
      log: 'Share PDF receipt error',
      failed: 'Failed to generate or share PDF receipt',
      done: 'PDF receipt shared successfully',
      title: 'Receipt PDF',
      type: 'application/pdf',
      name: (reference) => `receipt-${reference}.pdf`,
      write: (fileName) => htmlToPdf({ html: ReceiptService.generateReceiptHTML(data), fileName, ...A4 }),
      keepForMs: 10_000,
    });
  },

  shareReceipt(data: ReceiptOrderData): Promise<ReceiptShareResult> {
    return share(data, {
      log: 'Share receipt error',
      failed: 'Failed to share receipt',
      done: 'Receipt shared successfully',
      title: 'Receipt',
      type: 'text/html',
      name: (reference) => `receipt${reference}.html`,
      write: (fileName) => writeTextFile(`${fileName}.html`, ReceiptService.generateReceiptHTML(data)),
      keepForMs: 5000,
    });
  },
};

type Form = {
  log: string;
  failed: string;
  done: string;
  title: string;
  type: string;
  name: (reference: string) => string;
  write: (fileName: string) => Promise<string>;
  /** The receiving app may still be reading the file. */
  keepForMs: number;
};

async function share(data: ReceiptOrderData, form: Form): Promise<ReceiptShareResult> {
  try {
    if (!(await ReceiptService.requestStoragePermission())) {
      throw new Error('Storage permission is required to share receipts');
    }
    const reference = referenceOf(data);
    const uri = await form.write(`receipt-${reference}-${Date.now()}`);
    try {
      await shareOut({
        title: form.title,
        message: `Receipt for ${'parcel' in data.order ? 'Parcel' : 'Order'} #${reference}`,
        file: { uri, type: form.type, name: form.name(reference) },
      });
    } finally {
      setTimeout(
        () => deleteFile(uri).catch((error) => print('Error cleaning up receipt:', error)),
        form.keepForMs,
      );
    }
    return { success: true, message: form.done, filePath: uri };
  } catch (error) {
    const { message } = error as Error;
    if (message === 'User did not share') return { success: true };
    print(form.log, error);
    return { success: false, error: message || form.failed };
  }
}

function referenceOf({ order }: ReceiptOrderData): string {
  return 'parcel' in order ? order.parcel.trackingNumber : String(order.id);
}
