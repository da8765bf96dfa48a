import { ringgit } from '@/core/utils/money';
import { html, type Markup } from './html';

type Look = 'deduction' | 'tip' | 'note';

export const section = (title: string, content: Markup | Markup[], look?: 'removed' | 'summary') =>
  html`<section class="${look}"><h2>${title}</h2>${content}</section>`;

export const row = (label: string, value: string | Markup, look?: Look) =>
  html`<div class="row ${look}"><span>${label}</span><span>${value}</span></div>`;

type Item = {
  name: string;
  /** Small text below the name. */
  detail?: string | Markup | false;
  quantity: number;
  price: number | string | null | undefined;
  more?: Markup | false;
};

/** One item of the order. It is never split between two pages. */
export const item = ({ name, detail, quantity, price, more }: Item) => html`
  <div class="item">
    <div class="line">
      <div><b>${name}</b>${detail && html`<small>${detail}</small>`}</div>
      <div class="amount"><small>${quantity}x</small><b>${ringgit(price)}</b></div>
    </div>
    ${more}
  </div>`;
