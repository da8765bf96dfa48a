import { useTranslate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import { ChoiceRow } from './components/dish/ChoiceRow';
import { MenuBlock } from './components/dish/MenuBlock';
import { chooseOption, isGroupComplete, requiredQty, takesSeveral } from './menuChoices';
import type { MenuOptionGroup } from './types';

type Props = {
  group: MenuOptionGroup;
  chosen: number[] | undefined;
  disabled?: boolean;
  onChange: (chosen: number[]) => void;
};

/** One option group of a dish, such as its size. */
export function MenuOptionBlock({ group, chosen = [], disabled, onChange }: Props) {
  const t = useTranslate();
  const count = requiredQty(group);
  const required = {
    hint: count === 1 ? t('menuItem.selectOne') : t('menuItem.selectQuantity', { count }),
    state: isGroupComplete(group, chosen) ? 'completed' : 'required',
  } as const;

  return (
    <MenuBlock title={group.title} {...(group.isRequired ? required : { state: 'optional' })}>
      {group.optionDetails.map(({ id, name, price, commissionedPrice }) => (
        <ChoiceRow
          key={id}
          kind={takesSeveral(group) ? 'checkbox' : 'radio'}
          name={name}
          price={price > 0 && ringgit(commissionedPrice)}
          isChosen={chosen.includes(id)}
          disabled={disabled}
          onPress={() => onChange(chooseOption(group, chosen, id))}
        />
      ))}
    </MenuBlock>
  );
}
