import { useState } from 'react';
import { CategorySelectionDialog } from '@/core/ui/CategorySelectionDialog';
import type { Option } from '../../types';
import { ChoiceField } from './ChoiceField';

type Props = {
  title: string;
  placeholder: string;
  /** Name of the chosen option. */
  value: string | null;
  options: { data?: Option[] | null; isFetching: boolean; refetch: () => unknown };
  onChoose: (option: Option) => void;
};

/** A choice from a list that the backend provides. */
export function OptionField({ title, placeholder, value, options, onChoose }: Props) {
  const { data, isFetching, refetch } = options;
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    if (!data) refetch();
    setIsOpen(true);
  }

  return (
    <>
      <ChoiceField label={title} placeholder={placeholder} value={value} icon="chevron-down" onPress={open} />
      <CategorySelectionDialog
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={title}
        loading={!data && isFetching}
        categories={data ?? []}
        selectedCategory={value ?? undefined}
        onCategorySelected={onChoose}
      />
    </>
  );
}
