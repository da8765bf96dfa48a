import { act, render } from '@testing-library/react';
import { setEngineLanguage } from './engine';
import { type TextKey, useTranslate } from './useTranslate';

jest.mock('@/locales/ms.json', () => ({ bottomTabs: { home: 'Laman Utama' } }));
jest.mock('@/locales/zh.json', () => ({ bottomTabs: { home: '首页' } }));
jest.mock('@/locales/iban.json', () => ({ cartCard: { items_plural: '{{count}} utai' } }));

// @ts-expect-error A key without a translation needs a default text.
const untabled: TextKey = 'home.guestUnlockTitle';

function Texts() {
  const t = useTranslate();
  return [
    t('bottomTabs.home'),
    t('cartCard.items_plural', { count: 3 }),
    t('orderCard.orderId', { id: '<7 & "8">' }),
    t(untabled, 'Unlock more'),
  ].join(' | ');
}

const english = 'Home | 3 items | Order #<7 & "8"> | Unlock more';

test('a language change shows at once, with English where its table has no text', async () => {
  const { container } = render(<Texts />);
  expect(container.textContent).toBe(english);

  await act(() => setEngineLanguage('ms'));
  expect(container.textContent).toBe(english.replace('Home', 'Laman Utama'));

  await act(() => setEngineLanguage('iban'));
  expect(container.textContent).toBe(english.replace('items', 'utai'));

  await act(() => setEngineLanguage('en'));
  expect(container.textContent).toBe(english);
});

test('the last choice wins while an earlier one still loads', async () => {
  const { container } = render(<Texts />);
  await act(() => Promise.all([setEngineLanguage('zh'), setEngineLanguage('en')]));
  expect(container.textContent).toBe(english);
});
