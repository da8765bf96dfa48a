import { useTranslate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import { ChoiceRow } from './components/dish/ChoiceRow';
import { MenuBlock } from './components/dish/MenuBlock';
import type { MenuAddon } from './types';

type Props = {
  addons: MenuAddon[];
  /** Ids of the chosen add-ons. */
  ticked: number[];
  disabled?: boolean;
  onChange: (ticked: number[]) => void;
};

export function MenuAddonBlock({ addons, ticked, disabled, onChange }: Props) {
  const t = useTranslate();
  const toggle = (id: number) =>
    onChange(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id]);

  return (
    <MenuBlock title={t('menuItem.addOns')} state="optional">
      {addons.map(({ id, name, commissionedPrice }) => (
        <ChoiceRow
          key={id}
          kind="checkbox"
          name={name}
          price={`+ ${ringgit(commissionedPrice)}`}
          isChosen={ticked.includes(id)}
          disabled={disabled}
          onPress={() => toggle(id)}
        />
      ))}
    </MenuBlock>
  );
}
