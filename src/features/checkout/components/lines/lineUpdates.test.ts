import type { OrderMenuLine } from '@/features/restaurant/types';
import { shortageText } from './lineUpdates';

test('of dishes that run short, it says how many are left and whose were taken out', () => {
  const shortageOf = (menuName: string, quantity: number, instructionText = '') => {
    const line = { menuId: menuName.length, menuName, remainingQuantity: 3, instructionText };
    return { line: line as OrderMenuLine, quantity };
  };
  const tea = shortageOf('Teh Tarik', 0);
  expect(shortageText([tea])).toBe('Only 3 Teh Tarik left. Your order has been changed.');
  const rice = [shortageOf('Nasi Lemak', 1, 'For Dad'), shortageOf('Nasi Lemak', 0, 'For Aina, no egg')];
  expect(shortageText([tea, ...rice])).toBe(
    'Only 3 Teh Tarik, 3 Nasi Lemak left. Your order has been changed. Taken out: “For Aina, no egg”',
  );
});
