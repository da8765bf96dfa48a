import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { pickDocument } from '@/core/platform/pickFiles';
import type { LocalFile } from '@/core/platform/types';
import { CustomText } from '@/core/ui/CustomText';
import { FormField } from '@/core/ui/FormField';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { getMimeTypesFromAccept } from './documentTypes';
import type { FieldProps } from './types';

/** Holds one document: the next one takes its place. */
export function DocumentField({ field, answer, error, onChange }: FieldProps<LocalFile>) {
  const { isRunning, run } = useOneRun();

  async function pick() {
    try {
      const document = await pickDocument(getMimeTypesFromAccept(field.accept));
      if (document) onChange(document);
    } catch (failure) {
      showError((failure as Error).message || 'Failed to pick document');
    }
  }

  return (
    <FormField label={field.label} error={error}>
      {answer && (
        <View style={styles.document}>
          <Icon name="file-document-outline" size={20} color={colors.primary} />
          <CustomText numberOfLines={1} style={styles.name}>
            {answer.name}
          </CustomText>
          <Press hitSlop={12} onPress={() => onChange(null)}>
            <CustomText style={styles.remove}>Remove</CustomText>
          </Press>
        </View>
      )}
      <Press aria-busy={isRunning} onPress={() => run(pick)} style={styles.upload}>
        {/* A cloud app may take a while to load the document. */}
        {isRunning ? (
          <ActivityIndicator size="small" color={colors.primary} />
        ) : (
          <Icon name="upload" size={20} color={colors.primary} />
        )}
        <CustomText style={styles.uploadText}>
          {field.type === 'file' ? 'Upload File' : 'Upload Document'}
        </CustomText>
      </Press>
    </FormField>
  );
}

const styles = StyleSheet.create({
  document: {
    minHeight: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  name: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm },
  remove: { color: colors.danger, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  upload: {
    minHeight: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: borderRadius.lg,
  },
  uploadText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
