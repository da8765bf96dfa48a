import type { LocalOrderMenuItem, MenuItemDetail, MenuOptionGroup } from './types';

/** Ids of the chosen options, by the id of their group. Groups without a choice may be missing. */
type OptionChoices = Record<number, number[]>;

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

type Menu = Pick<MenuItemDetail, 'options' | 'addons'>;

/** The chosen options by group, as far as the dish still has them. */
export function choicesOf({ options }: Pick<Menu, 'options'>, chosen: number[]): OptionChoices {
  const groups = options.map((group) => {
    const offered = group.optionDetails.map(({ id }) => id);
    const most = takesSeveral(group) ? requiredQty(group) : 1;
    return [group.id, chosen.filter((id) => offered.includes(id)).slice(0, most)];
  });
  return Object.fromEntries(groups);
}

/** The ticked add-ons, as far as the dish still has them. */
export function addonsOf({ addons }: Pick<Menu, 'addons'>, ticked: number[]): number[] {
  return ticked.filter((addonId) => addons.some(({ id }) => id === addonId));
}

type Chosen = Pick<LocalOrderMenuItem, 'menuOptionDetailIdz' | 'addonsIdz'>;

/** Whether the dish can still be ordered as it was chosen. */
export function isStillOffered(menu: Menu, { menuOptionDetailIdz, addonsIdz }: Chosen): boolean {
  const choices = choicesOf(menu, menuOptionDetailIdz);
  return (
    areChoicesComplete(menu.options, choices) &&
    Object.values(choices).flat().length === menuOptionDetailIdz.length &&
    addonsOf(menu, addonsIdz).length === addonsIdz.length
  );
}

export type Stock = Pick<MenuItemDetail, 'remainingQuantity'>;

/** Whether there is stock for one more. The first one can always be ordered. */
export function isMoreInStock(quantity: number, { remainingQuantity }: Stock): boolean {
  return remainingQuantity === undefined || quantity < (remainingQuantity ?? 0);
}

/** Choices in the form the backend expects, in ascending order of their ids. */
export function toLineIds(choices: OptionChoices, addonIds: number[]): Chosen {
  return {
    // Objects list number keys in ascending order.
    menuOptionDetailIdz: Object.values(choices).flat(),
    addonsIdz: [...addonIds].sort((a, b) => a - b),
  };
}
