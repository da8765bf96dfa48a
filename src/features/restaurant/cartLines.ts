import { amountIn } from '@/core/utils/money';
import type { LocalOrderMenuItem, OrderMenuLine } from './types';

/** A line as it is read from a reply, in which amounts may come as text. */
export const withAmount = (line: OrderMenuLine): OrderMenuLine => ({
  ...line,
  commissionedPrice: amountIn(line.commissionedPrice) ?? 0,
});

/** Turns a line that was received into what the app sends. */
export function toMenuItem(line: OrderMenuLine): LocalOrderMenuItem {
  const { menuId, quantity, cancelResolutionId, instructionText, menuOptions, addons } = line;
  return {
    menuId,
    quantity,
    cancelResolutionId,
    instructionText,
    menuOptionDetailIdz: menuOptions?.map(({ menuOptionDetailId }) => menuOptionDetailId) ?? [],
    addonsIdz: addons?.map(({ addonId }) => addonId) ?? [],
  };
}

/**
 * Whether a received line equals one that was sent. The backend may change the order of options and add-ons.
 */
export function holds(line: OrderMenuLine, menuItem: LocalOrderMenuItem): boolean {
  return textOf(toMenuItem(line)) === textOf(menuItem);
}

/** Equal for lines that order the same. */
export const textOfLines = (lines: OrderMenuLine[]) =>
  lines
    .map((line) => textOf(toMenuItem(line)))
    .sort()
    .join();

function textOf({ menuOptionDetailIdz, addonsIdz, ...rest }: LocalOrderMenuItem): string {
  const { menuId, quantity, cancelResolutionId, instructionText } = rest;
  const choices = [menuOptionDetailIdz, addonsIdz].map((ids) => [...ids].sort((a, b) => a - b));
  return JSON.stringify([menuId, quantity, cancelResolutionId, instructionText, choices]);
}
