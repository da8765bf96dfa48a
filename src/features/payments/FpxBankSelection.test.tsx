import { act, fireEvent, render, screen } from '@testing-library/react';
import { bankPurchases } from './bank/bankPurchases';
import { FpxBankSelection } from './FpxBankSelection';

const mockNavigation = { navigate: jest.fn(), reset: jest.fn(), isFocused: jest.fn(() => true) };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/utils/routes', () => ({
  useAppNavigation: () => mockNavigation,
  useWhenInFront: () => () => {},
  useParams: () => ({ sellerOrderNo: '81', amount: 5, confirmParams: { orderType: 'food' } }),
}));
jest.mock('@/core/ui/Container', () => ({ Container: 'main' }));
jest.mock('@/core/ui/Header', () => ({ Header: () => null }));
jest.mock('./bank/useBankPurchase', () => ({ useBankPurchase: () => ({ isBought: false }) }));
jest.mock('./bank/fpxApi', () => ({
  useGetFpxBanksQuery: () => ({ data: [{ id: 'B1', name: 'Bank', displayName: 'Bank', logo: '' }] }),
}));

const bankPurchase = {
  send: jest.fn(async () => {}),
  note: jest.fn(),
  settle: jest.fn(),
  missingText: '',
  noteAsMissing: jest.fn(),
  isOutdated: () => false,
};

test.each([
  ['a double tap goes to the bank only once', true, 1],
  ['who goes back at once is not led to the bank', false, 0],
])('while the phone still stores the payment, %s', async (_what, isInFront, visits) => {
  let finish = () => {};
  const stored = new Promise<void>((resolve) => {
    finish = resolve;
  });
  const send = jest.fn(() => stored);
  bankPurchases.set('81', { ...bankPurchase, send });
  mockNavigation.navigate.mockClear();
  mockNavigation.isFocused.mockReturnValue(isInFront);

  render(<FpxBankSelection />);
  fireEvent.click(screen.getByRole('radio'));
  for (const _tap of [1, 2]) fireEvent.click(screen.getByText('Pay with Bank'));
  await act(async () => finish());
  expect(send).toHaveBeenCalledTimes(1);
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(visits);
});

test('nobody goes to the bank for what has to be looked at again', () => {
  bankPurchases.set('81', { ...bankPurchase, isOutdated: () => true });
  mockNavigation.navigate.mockClear();
  render(<FpxBankSelection />);
  fireEvent.click(screen.getByRole('radio'));
  fireEvent.click(screen.getByText('Pay with Bank'));
  expect(mockNavigation.reset).toHaveBeenCalledTimes(1);
  expect(bankPurchase.send).not.toHaveBeenCalled();
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});
