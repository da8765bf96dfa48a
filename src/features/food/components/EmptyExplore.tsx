import { StyleSheet } from 'react-native';
import emptyExplore from '@/assets/visuals/emptyExplore.webp';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { EmptyState } from '@/core/ui/EmptyState';

export function EmptyExplore() {
  const t = useTranslate();
  return (
    <EmptyState
      picture={emptyExplore}
      pictureStyle={styles.picture}
      title={t('explore.emptyTitle')}
      text={t('explore.emptyDescription')}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: Math.min(SCREEN_WIDTH - 100, 300), height: 200 } });
