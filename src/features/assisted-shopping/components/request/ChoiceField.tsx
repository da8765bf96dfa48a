import { colors } from '@/core/config/theme';
import { Icon, type IconName } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';

type Props = {
  label: string;
  placeholder: string;
  value: string | null;
  icon: IconName;
  onPress: () => void;
};

/** A field of the request that opens a choice. Its label stands above it, as a question. */
export function ChoiceField({ label, value, icon, ...field }: Props) {
  return (
    <PickerField
      {...field}
      aria-label={label}
      inputColor={colors.card}
      value={value ?? ''}
      rightChild={<Icon name={icon} size={20} color={colors.textMuted} />}
    />
  );
}
