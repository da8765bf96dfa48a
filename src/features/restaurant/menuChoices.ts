import type { LocalOrderMenuItem, MenuItemDetail, MenuOptionGroup } from './types';

/** Ids of the chosen options, by the id of their group. Groups without a choice may be missing. */
export type OptionChoices = Record<number, number[]>;

export const MAX_QUANTITY = 99_999;

/** How many choices a required group needs. */
export function requiredQty({ requiredQuantity }: MenuOptionGroup): number {
  return Math.max(1, Number(requiredQuantity) || 1);
}

/** Other groups allow only one choice. */
export function takesSeveral(group: MenuOptionGroup): boolean {
  return Boolean(group.isRequired) && requiredQty(group) > 1;
}

/** The choices of a group after a press on one. When the group is full, the new one replaces the first. */
export function chooseOption(group: MenuOptionGroup, chosen: number[], detailId: number): number[] {
  if (chosen.includes(detailId)) {
    const mustStay = group.isRequired && !takesSeveral(group);
    return mustStay ? chosen : chosen.filter((id) => id !== detailId);
  }
  if (!takesSeveral(group)) return [detailId];
  return chosen.length < requiredQty(group) ? [...chosen, detailId] : [detailId, ...chosen.slice(1)];
}

export function isGroupComplete(group: MenuOptionGroup, chosen: number[] = []): boolean {
  return !group.isRequired || chosen.length === requiredQty(group);
}

export function areChoicesComplete(groups: MenuOptionGroup[], choices: OptionChoices): boolean {
  return groups.every((group) => isGroupComplete(group, choices[group.id]));
}

export type Stock = Pick<MenuItemDetail, 'remainingQuantity'>;

/** Whether there is stock for one more. The first one can always be ordered. */
export function isMoreInStock(quantity: number, { remainingQuantity }: Stock): boolean {
  return remainingQuantity === undefined || quantity < (remainingQuantity ?? 0);
}

/** Choices in the form the backend expects, in ascending order of their ids. */
export function toLineIds(
  choices: OptionChoices,
  addonIds: number[],
): Pick<LocalOrderMenuItem, 'menuOptionDetailIdz' | 'addonsIdz'> {
  return {
    // Objects list number keys in ascending order.
    menuOptionDetailIdz: Object.values(choices).flat(),
    addonsIdz: [...addonIds].sort((a, b) => a - b),
  };
}
