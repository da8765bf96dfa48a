/*
 * Checks, prices and describes order lines against the dishes on the menu. A line holds ids and a
 * quantity; read looks up the dish with the options and add-ons that still exist, and the check,
 * the price and the reply start from its result. usualLine goes the other way and builds a line
 * from a dish id.
 */
import { roundToSen } from '@/core/utils/money';
import type { LocalOrderMenuItem } from '@/features/restaurant/types';
import { refuse } from '../../core/refusals';
import { dishes } from '../menus/dishes';
import type { OrderLine } from './orders';

const MOST = 99_999;
const LONGEST_NOTE = 200;

export function checkLine(line: LocalOrderMenuItem, restaurantId: number, userId: number): void {
  const { dish, options, addons } = read(line, userId);
  if (dish.restaurantId !== restaurantId) refuse('This dish is from another restaurant.');
  // isInteger also turns away 1.5 and NaN.
  if (!Number.isInteger(line.quantity) || line.quantity < 1 || line.quantity > MOST) {
    refuse('Please choose how many you would like.');
  }
  // read drops ids that the dish does not have, so a shorter list means a choice has gone. An id
  // sent twice is found once and is therefore refused too.
  if (options.length !== line.menuOptionDetailIdz.length || addons.length !== line.addonsIdz.length) {
    refuse('This dish has changed. Please choose again.');
  }
  if (line.instructionText.length > LONGEST_NOTE) refuse('Please write a shorter note.');
}

/** Price of the whole line. */
export function priceOfLine(line: LocalOrderMenuItem, userId: number): number {
  const { dish, options, addons } = read(line, userId);
  // Extras are charged per piece: a dish at 12.00 with extras of 1.50, taken twice, costs 27.00.
  const extras = [...options, ...addons].reduce((sum, { commissionedPrice }) => sum + commissionedPrice, 0);
  return roundToSen((dish.minCommissionedPrice + extras) * line.quantity);
}

/**
 * Names and prices come from the dish as it is now, and commissionedPrice is for the whole line,
 * not for one piece.
 */
export function toMenuLine(line: OrderLine, userId: number) {
  const { dish, options, addons } = read(line, userId);
  return {
    id: line.id,
    menuId: dish.id,
    menuName: dish.name,
    menuImageURL: dish.image,
    optionsName: options.map(({ name }) => name).join(', '),
    menuOptions: options.map(({ id }) => ({ menuOptionDetailId: id })),
    addons: addons.map(({ id, name }) => ({ addonId: id, name })),
    quantity: line.quantity,
    commissionedPrice: priceOfLine(line, userId),
    menuisActive: dish.isActive,
    remainingQuantity: dish.remainingQuantity,
    cancelResolutionId: line.cancelResolutionId,
    instructionText: line.instructionText,
  };
}

/** The dish, with the chosen options that it still has. */
function read({ menuId, menuOptionDetailIdz, addonsIdz }: LocalOrderMenuItem, userId: number) {
  const dish = dishes.get(menuId, userId);
  const details = dish.options.flatMap(({ optionDetails }) => optionDetails);
  return {
    dish,
    options: details.filter(({ id }) => menuOptionDetailIdz.includes(id)),
    addons: dish.addons.filter(({ id }) => addonsIdz.includes(id)),
  };
}

/** A line with the first options of every required group. */
export function usualLine(menuId: number, quantity = 1): LocalOrderMenuItem {
  const { options } = dishes.get(menuId);
  // A group that requires 2 gives its first two options; one that requires 0 gives none.
  const choices = options.flatMap(({ optionDetails, requiredQuantity }) =>
    optionDetails.slice(0, Number(requiredQuantity)),
  );
  return {
    menuId,
    quantity,
    cancelResolutionId: 1,
    instructionText: '',
    menuOptionDetailIdz: choices.map(({ id }) => id),
    addonsIdz: [],
  };
}
