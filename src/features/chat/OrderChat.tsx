import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import phone from '@/assets/visuals/phone.png';
import { colors } from '@/core/config/theme';
import { BottomInset } from '@/core/ui/BottomInset';
import { Container } from '@/core/ui/Container';
import { openDialer } from '@/core/utils/phoneApps';
import { useAppNavigation, useCloseScreen, useParams } from '@/core/utils/routes';
import { ChatButton, ChatHeader } from './ChatHeader';
import { ChatInput } from './ChatInput';
import { ChatList } from './ChatList';
import { changeUnreadCount } from './changeUnreadCount';
import { chatName } from './chatName';
import { AttachmentButtons } from './components/AttachmentButtons';
import { ChatOrder } from './components/ChatOrder';
import { useSendToRider } from './components/useSendToRider';
import { chatInfoQuery, orderChat, readAllMessages } from './orderChatApi';
import { useActiveChat } from './useActiveChat';
import { useChat } from './useChat';
import { useOrderEnd } from './useOrderEnd';
import { useReadAll } from './useReadAll';

const NOTICE =
  "Want a contactless delivery? You can request your rider to leave your order at the door or counter. Use the chat to share delivery instructions, such as 'Please leave at the counter' or 'Kindly inform me once delivered'.";

/** Chat between the customer and the rider of a food order or parcel. It closes when the order ends. */
export function OrderChat() {
  const params = useParams('OrderChat');
  const { orderId, isParcel } = params;
  const orderType = isParcel ? 'parcel' : 'food';
  const name = chatName(orderType, orderId);
  const navigation = useAppNavigation();
  const { data: info } = useQuery(chatInfoQuery(orderId, orderType));
  const chat = useChat(orderChat(orderId, orderType));
  const { sendText, sendPhoto } = useSendToRider(params, info?.riderId, chat);
  useActiveChat(name);
  useReadAll(() => {
    changeUnreadCount(params, () => 0);
    return readAllMessages(orderId);
  });
  useOrderEnd(params, useCloseScreen());

  return (
    <Container enableKeyboardAvoiding>
      <ChatHeader
        partner={info ? { name: info.riderName?.toUpperCase(), photo: info.riderProfileImage } : undefined}
      >
        <ChatButton
          label="Call the rider"
          sign={phone}
          onPress={() => info?.riderPhone && openDialer(info.riderPhone)}
        />
      </ChatHeader>
      {info && (
        <ChatOrder
          orderId={orderId}
          title={isParcel ? 'Zavito Express' : info.restName}
          riderProfileImage={info.riderProfileImage}
        />
      )}
      <ChatList chat={chat} partner="Rider" notice={NOTICE} />
      <View style={styles.footer}>
        <ChatInput name={name} onSend={info?.riderId ? sendText : undefined} />
        <AttachmentButtons
          onShareLocation={() =>
            navigation.navigate('SelectLocation', { receiverId: info?.riderId, order: params })
          }
          onPhoto={sendPhoto}
        />
        <BottomInset />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  footer: { backgroundColor: colors.white, borderTopWidth: 1, borderColor: colors.line },
});
