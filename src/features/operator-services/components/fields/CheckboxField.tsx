import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/core/ui/Checkbox';
import { FormField } from '@/core/ui/FormField';
import type { FieldProps } from './types';

export function CheckboxField({ field, answer, error, onChange }: FieldProps<string[]>) {
  const chosen = answer ?? [];
  return (
    <FormField label={field.label} error={error}>
      <View style={styles.options}>
        {field.options?.map(({ value, label }) => (
          <Checkbox
            key={value}
            label={label}
            checked={chosen.includes(value)}
            onChange={(isChecked) =>
              onChange(isChecked ? [...chosen, value] : chosen.filter((other) => other !== value))
            }
          />
        ))}
      </View>
    </FormField>
  );
}

const styles = StyleSheet.create({ options: { gap: 16, paddingVertical: 8 } });
