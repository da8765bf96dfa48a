import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useUserId } from '@/core/store/currentUser';
import { BottomInset } from '@/core/ui/BottomInset';
import { Container } from '@/core/ui/Container';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { ChatHeader } from '@/features/chat/ChatHeader';
import { ChatInput } from '@/features/chat/ChatInput';
import { ChatList } from '@/features/chat/ChatList';
import { chatName } from '@/features/chat/chatName';
import { useActiveChat } from '@/features/chat/useActiveChat';
import { useChat } from '@/features/chat/useChat';
import { useReadAll } from '@/features/chat/useReadAll';
import { OfferMessageBubble } from './components/chat/OfferMessageBubble';
import { ProviderAttachments } from './components/chat/ProviderAttachments';
import { useBookOffer } from './components/chat/useBookOffer';
import { usePartner } from './components/chat/usePartner';
import { useSendToProvider } from './components/chat/useSendToProvider';
import { readAllServiceMessages, serviceChat } from './providerChatApi';

const NOTICE =
  'For your safety, please do not share personal information like phone numbers or bank details. All payments should be made through the app.';

/** Chat between the customer and a provider, who can also send offers. */
export function ServiceChat() {
  const { receiverId } = useParams('ServiceChat');
  const name = chatName('provider', receiverId);
  const partner = usePartner();
  const userId = useUserId();
  const navigation = useServicesNavigation();
  const chat = useChat(serviceChat(userId, receiverId));
  const { sendText, sendPhoto } = useSendToProvider(receiverId, partner.name, chat);
  const bookOffer = useBookOffer(receiverId);
  useActiveChat(name);
  useReadAll(() => readAllServiceMessages(receiverId));

  return (
    <Container enableKeyboardAvoiding>
      <ChatHeader partner={partner} />
      <ChatList
        chat={chat}
        partner="Provider"
        notice={NOTICE}
        renderOffer={(message) =>
          message.offerDetails && (
            <OfferMessageBubble
              offer={message.offerDetails}
              isSender={message.senderId === userId}
              onBook={bookOffer(message)}
            />
          )
        }
      />
      <View style={styles.footer}>
        <ChatInput name={name} onSend={sendText}>
          <ProviderAttachments
            onPhoto={sendPhoto}
            onSendLocation={() => navigation.navigate('SelectLocation', { receiverId })}
          />
        </ChatInput>
        <BottomInset />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  footer: { paddingBottom: 8, backgroundColor: colors.white, borderTopWidth: 1, borderColor: colors.line },
});
