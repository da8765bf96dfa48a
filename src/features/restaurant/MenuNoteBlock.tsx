import { Keyboard, StyleSheet, View } from 'react-native';
import note from '@/assets/visuals/note.png';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { Picture } from '@/core/ui/Picture';
import { MenuBlock } from './components/dish/MenuBlock';

type Props = { value: string; maxLength: number; disabled?: boolean; onChange: (text: string) => void };

export function MenuNoteBlock({ value, maxLength, disabled, onChange }: Props) {
  const t = useTranslate();
  const title = t('menuItem.noteToRestaurantOptional');
  return (
    <MenuBlock title={title}>
      <View style={styles.input}>
        <CustomTextInput
          aria-label={title}
          placeholder={t('menuItem.notePlaceholder')}
          leftIcon={<Picture source={note} style={styles.icon} />}
          inputColor={colors.card}
          value={value}
          onChangeText={onChange}
          editable={!disabled}
          maxLength={maxLength}
          multiline
          // The return key closes the keyboard instead of starting a new line.
          returnKeyType="done"
          blurOnSubmit
          onSubmitEditing={Keyboard.dismiss}
        />
      </View>
    </MenuBlock>
  );
}

const styles = StyleSheet.create({
  /** The field has a bottom margin of its own. */
  input: { marginBottom: -16 },
  icon: { width: 20, height: 20 },
});
