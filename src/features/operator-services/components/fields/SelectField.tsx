import { useState } from 'react';
import { colors } from '@/core/config/theme';
import { CategorySelectionDialog } from '@/core/ui/CategorySelectionDialog';
import { Icon } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';
import type { FieldProps } from './types';

export function SelectField({ field, answer, error, onChange }: FieldProps<string>) {
  const { label, placeholder } = field;
  const options = field.options ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const chosen = options.find(({ value }) => value === answer)?.label;

  return (
    <>
      <PickerField
        label={label}
        value={chosen ?? ''}
        placeholder={placeholder || 'Select an option'}
        error={error}
        inputColor={colors.card}
        rightChild={<Icon name="chevron-down" size={20} color={colors.muted} />}
        onPress={() => setIsOpen(true)}
      />
      <CategorySelectionDialog
        visible={isOpen}
        title={label || undefined}
        categories={options.map(({ value, label }) => ({ id: value, name: label }))}
        selectedCategory={chosen}
        numberOfLines={3}
        onCategorySelected={({ id }) => onChange(id)}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
