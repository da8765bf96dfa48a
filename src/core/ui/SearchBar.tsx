import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { CustomTextInput } from './CustomTextInput';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = Pick<TextInputProps, 'autoFocus' | 'autoCapitalize' | 'onSubmitEditing'> & {
  ref?: Ref<TextInput>;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** For pages whose other search fields are pills. */
  isRound?: boolean;
  /** Adds a cancel button, for a search that fills the screen. */
  cancel?: { label: string; onPress: () => void };
};

export function SearchBar({ placeholder, value, onChangeText, cancel, ...props }: Props): ReactNode {
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <CustomTextInput
          aria-label={placeholder}
          placeholder={placeholder}
          inputColor={colors.card}
          returnKeyType="search"
          value={value}
          onChangeText={onChangeText}
          leftIcon={<Icon name="magnify" size={20} color={colors.textMuted} />}
          rightChild={
            value !== '' && (
              <Press aria-label="Clear" hitSlop={12} onPress={() => onChangeText('')}>
                <Icon name="close-circle" size={18} color={colors.placeholder} />
              </Press>
            )
          }
          {...props}
        />
      </View>
      {cancel && (
        <Press hitSlop={12} onPress={cancel.onPress}>
          <CustomText style={styles.cancel}>{cancel.label}</CustomText>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  field: { flex: 1, marginBottom: -16 },
  cancel: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
