import { useFocusEffect } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { commonStyles } from '@/core/ui/commonStyles';
import { ErrorState } from '@/core/ui/ErrorState';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Loading } from '@/core/ui/Loading';
import { Press } from '@/core/ui/Press';
import { Spoken } from '@/core/ui/Spoken';
import { useSteady } from '@/core/utils/useSteady';
import { ChatMessage } from './components/ChatMessage';
import { InfoMessageCard } from './components/InfoMessageCard';
import { spokenMessage } from './components/spokenMessage';
import type { OrderChatMessage } from './types';
import type { useChat } from './useChat';

type Props<Message extends OrderChatMessage> = {
  chat: ReturnType<typeof useChat<Message>>;
  /** Who the customer writes with, for screen readers. */
  partner: string;
  /** Shown above the first message. */
  notice: string;
  /** Draws an offer. Without a result the message is shown as text. */
  renderOffer?: (message: Message) => ReactNode;
};

/** So close to its end, the list still counts as there. */
const NEAR = 40;

/** The messages of a chat, the newest at the bottom. Older ones load while the user scrolls up. */
export function ChatList<Message extends OrderChatMessage>(props: Props<Message>) {
  const { isLoading, isError, refetch } = props.chat;
  return (
    <View style={styles.area}>
      {isLoading && (
        <Loading style={commonStyles.loadingContainer}>
          <ActivityIndicator size="large" color={colors.primary} />
        </Loading>
      )}
      {isError && <ErrorState message="Failed to load messages" onRetry={refetch} />}
      {!isLoading && !isError && <Messages {...props} />}
    </View>
  );
}

function Messages<Message extends OrderChatMessage>({ chat, partner, notice, renderOffer }: Props<Message>) {
  const { messages, loadOlder } = chat;
  const ownId = useAppSelector(({ auth }) => auth.user?.id);
  const [picture, setPicture] = useState<string | null>(null);
  const list = useRef<FlashListRef<Message>>(null);
  const received = messages.find(({ senderId }) => senderId !== ownId);
  const justWritten = messages[0]?.isOptimistic ? messages[0].id : null;

  // Keeps the newest message in view, whatever changes the list or its height, until the customer scrolls up.
  const place = useRef({ isAtEnd: true, offset: 0 });
  const keepPlace = () => {
    if (place.current.isAtEnd) list.current?.scrollToEnd({ animated: false });
  };
  const showNewest = useSteady(() => {
    place.current.isAtEnd = true;
    keepPlace();
  });
  // While it was covered, the list may have lost its place.
  useFocusEffect(showNewest);
  useEffect(() => {
    if (justWritten) showNewest();
  }, [justWritten, showNewest]);

  function notePlace({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const offset = contentOffset.y;
    const isNearEnd = contentSize.height - layoutMeasurement.height - offset < NEAR;
    // A message that has just come lies below the end too, but only the customer scrolls up.
    const isAtEnd = isNearEnd || (place.current.isAtEnd && offset >= place.current.offset);
    place.current = { isAtEnd, offset };
  }

  return (
    <>
      <FlashList
        ref={list}
        data={[...messages].reverse()}
        keyExtractor={({ id }) => String(id)}
        getItemType={({ type }) => type ?? undefined}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {(item.type === 'offer' && renderOffer?.(item)) || (
              <ChatMessage
                row={item}
                isSender={item.senderId === ownId}
                partner={partner}
                onOpenPicture={setPicture}
              />
            )}
          </View>
        )}
        ListHeaderComponent={
          <>
            <OlderMessages {...chat} />
            <InfoMessageCard message={notice} />
          </>
        }
        initialScrollIndex={messages.length - 1}
        onScroll={notePlace}
        onLayout={keepPlace}
        onContentSizeChange={keepPlace}
        onStartReachedThreshold={0.3}
        onStartReached={loadOlder}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      <Spoken id={received?.id} text={received ? spokenMessage(received, partner) : ''} />
      <ImageViewerModel isVisible={picture !== null} imageUri={picture} onClose={() => setPicture(null)} />
    </>
  );
}

type OlderProps = { isLoadingOlder: boolean; isOlderError: boolean; loadOlder: () => void };

/** Always has the same height, so that messages do not jump. */
function OlderMessages({ isLoadingOlder, isOlderError, loadOlder }: OlderProps) {
  const t = useTranslate();
  return (
    <View style={styles.older}>
      {isLoadingOlder && (
        <Loading>
          <ActivityIndicator color={colors.primary} />
        </Loading>
      )}
      {isOlderError && (
        <Press hitSlop={8} onPress={loadOlder}>
          <CustomText style={commonStyles.retryText}>{t('common.tapToRetry')}</CustomText>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 12 },
  older: { height: 36, alignItems: 'center', justifyContent: 'center' },
  row: { paddingHorizontal: 16, paddingTop: 8 },
});
