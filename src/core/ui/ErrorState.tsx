import { View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from './CustomText';
import { commonStyles } from './commonStyles';
import { Press } from './Press';

type Props = { message: string; retryText?: string; onRetry: () => void };

/** Shown instead of a part of a screen that could not be loaded. For a whole page use `LoadError`. */
export function ErrorState({ message, retryText, onRetry }: Props) {
  const t = useTranslate();
  return (
    <View role="alert" style={commonStyles.errorContainer}>
      <CustomText style={commonStyles.errorText}>{message}</CustomText>
      <Press hitSlop={16} onPress={() => onRetry()}>
        <CustomText style={commonStyles.retryText}>{retryText ?? t('common.tapToRetry')}</CustomText>
      </Press>
    </View>
  );
}
