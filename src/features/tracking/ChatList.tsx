import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { ErrorState } from '@/core/ui/ErrorState';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Press } from '@/core/ui/Press';
import { ChatMessage } from './ChatMessage';
import { InfoMessageCard } from './InfoMessageCard';
import type { OrderChatMessage } from './types';
import type { useChat } from './useChat';

type Props<Message extends OrderChatMessage> = {
  chat: ReturnType<typeof useChat<Message>>;
  /** Stands above the first message. */
  notice: string;
  /** Draws a message of the type "offer"; nothing when it holds none, which makes it a plain text. */
  renderOffer?: (message: Message) => ReactNode;
};

/** The messages of a chat, from the newest at the bottom up to the first. */
export function ChatList<Message extends OrderChatMessage>({ chat, notice, renderOffer }: Props<Message>) {
  const t = useTranslate();
  const ownId = useAppSelector(({ auth }) => auth.user?.id);
  const list = useRef<FlashListRef<Message>>(null);
  const [picture, setPicture] = useState<string | null>(null);
  const { messages, isLoading, isError, refetch, loadOlder, isLoadingOlder, isOlderError } = chat;
  const ownNews = messages[0]?.isOptimistic ? messages[0].id : null;

  useEffect(() => {
    if (ownNews) list.current?.scrollToEnd({ animated: true });
  }, [ownNews]);

  if (isLoading) {
    return (
      <View style={commonStyles.loadingContainer}>
        <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} />
      </View>
    );
  }
  if (isError) return <ErrorState message="Failed to load messages" onRetry={refetch} />;

  return (
    <View style={styles.area}>
      <FlashList
        ref={list}
        data={[...messages].reverse()}
        keyExtractor={({ id }) => String(id)}
        getItemType={({ type }) => type}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {(item.type === 'offer' && renderOffer?.(item)) || (
              <ChatMessage row={item} isSender={item.senderId === ownId} onOpenPicture={setPicture} />
            )}
          </View>
        )}
        ListHeaderComponent={
          <>
            <View style={styles.older}>
              {isLoadingOlder && <ActivityIndicator aria-label="Loading" color={colors.primary} />}
              {isOlderError && (
                <Press hitSlop={8} onPress={loadOlder}>
                  <CustomText style={[commonStyles.retryText, styles.retry]}>
                    {t('common.tapToRetry')}
                  </CustomText>
                </Press>
              )}
            </View>
            <InfoMessageCard message={notice} />
          </>
        }
        initialScrollIndex={messages.length - 1}
        maintainVisibleContentPosition={{ autoscrollToBottomThreshold: 0.05 }}
        onStartReachedThreshold={0.3}
        onStartReached={loadOlder}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      <ImageViewerModel isVisible={picture !== null} imageUri={picture} onClose={() => setPicture(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 12 },
  /** As high when it is empty, so that nothing moves. */
  older: { height: 36, justifyContent: 'center' },
  retry: { textAlign: 'center' },
  row: { paddingHorizontal: 16, paddingTop: 8 },
});
