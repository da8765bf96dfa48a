import { colors, fonts } from '@/core/config/theme';
import { html } from './html';

/** On phones the page cannot use the app's own fonts. */
const SYSTEM = '-apple-system, Roboto, Segoe UI, Helvetica Neue, Arial, sans-serif';

/**
 * Colours are printed too, and blocks are not split between pages. The logo keeps its own `display`, so that
 * it leaves no gap when it cannot be loaded.
 */
export const receiptStyle = html`<style>
  * { box-sizing: border-box; margin: 0; }
  html { -webkit-text-size-adjust: 100%; -webkit-print-color-adjust: exact; print-color-adjust: exact; }
  body { background: ${colors.white}; color: ${colors.textMain}; font: 14px/1.45 ${fonts.regular}, ${SYSTEM}; font-synthesis-weight: none; }
  h1, h2, b, .brand, .badge, .total { font-family: ${fonts.semiBold}, ${SYSTEM}; }
  main { max-width: 420px; margin: 0 auto; padding: 24px 20px; }
  header { text-align: center; }
  object { margin-bottom: 6px; border-radius: 12px; vertical-align: bottom; }
  header p { color: ${colors.textMuted}; }
  .brand { color: ${colors.primary}; font-size: 18px; font-weight: 800; }
  h1 { margin: 2px 0; font-size: 24px; line-height: 1.3; }
  section { margin-top: 24px; }
  h2 { margin-bottom: 10px; padding-bottom: 6px; border-bottom: 1px solid ${colors.line}; font-size: 15px; break-after: avoid; }
  small { display: block; color: ${colors.textMuted}; font-size: 12px; }
  span, b, small, i { overflow-wrap: anywhere; }
  .row { display: flex; justify-content: space-between; gap: 16px; padding: 3px 0; break-inside: avoid; }
  .row > :first-child { flex: none; max-width: 60%; color: ${colors.muted}; }
  .row > :last-child { max-width: 250px; text-align: right; }
  .item { padding: 8px 0; break-inside: avoid; }
  .item + .item { border-top: 1px solid ${colors.card}; }
  .line { display: flex; justify-content: space-between; gap: 16px; }
  .amount { flex: none; text-align: right; white-space: nowrap; }
  .addons { margin-top: 4px; color: ${colors.muted}; font-size: 12px; }
  .extra { margin-top: 6px; padding-top: 4px; border-top: 1px dashed ${colors.line}; font-size: 12px; }
  .badge { display: inline-block; margin-top: 4px; padding: 2px 8px; border-radius: 10px; background: ${colors.primary}; color: ${colors.white}; font-weight: 700; }
  .empty { color: ${colors.textMuted}; text-align: center; }
  .removed { break-inside: avoid; padding: 12px; border: 1px solid ${colors.danger}; border-radius: 10px; }
  .removed h2 { border-color: ${colors.danger}; color: ${colors.danger}; }
  /* The total does not stand alone on the last page. */
  section:nth-last-of-type(2) { break-inside: avoid; break-after: avoid; }
  .summary { padding: 16px; border-radius: 12px; background: ${colors.surface}; break-inside: avoid; }
  .summary h2 { border-color: ${colors.surfaceDark}; }
  .done, .row.deduction > * { color: ${colors.darkGreen}; }
  .row.tip > :last-child { color: ${colors.primary}; }
  .row.note { padding-top: 0; font-size: 12px; }
  .row.note > * { color: ${colors.textMuted}; }
  .row.total { margin-top: 8px; padding-top: 12px; border-top: 2px dashed ${colors.primary}; font-size: 18px; font-weight: 800; }
  .row.total > * { color: ${colors.primary}; white-space: nowrap; }
  footer { margin-top: 24px; color: ${colors.textMuted}; font-size: 12px; text-align: center; break-before: avoid; break-inside: avoid; }
  /* On paper there is room for longer lines. */
  @media print {
    body { font-size: 12px; line-height: 1.3; }
    main { max-width: 560px; padding: 0; }
    section { margin-top: 14px; }
    h2 { margin-bottom: 6px; padding-bottom: 4px; }
    small, .addons, footer { font-size: 11px; }
    .row { padding: 2px 0; }
    .row > :last-child { max-width: 60%; }
    .item { padding: 4px 0; }
  }
  /* A page has 595 pixels on an iPhone and 793 elsewhere. */
  @media print and (max-width: 600px) {
    html { zoom: 0.75; }
  }
</style>`;
