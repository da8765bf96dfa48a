/** Arabic, Persian, Hindi and wide Chinese ones, each from 0 to 9. */
const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९０１２３４５６７８９';

/** Phones offer the digits of their language, but the backend reads only 0 to 9. */
export const plainDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹०-९０-９]/g, (digit) => String(OTHER_DIGITS.indexOf(digit) % 10));
