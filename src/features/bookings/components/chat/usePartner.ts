import { useParams } from '@/core/utils/routes';
import { useGetServiceConversationsQuery } from '../../conversationsApi';

/** Messages don't name the provider who sent them, but they bring the chat to the first page of the list. */
export function usePartner() {
  const { receiverId, receiverName, receiverProfile } = useParams('ServiceChat');
  const { records } = useGetServiceConversationsQuery({ enabled: !receiverName });
  const chat = records.find(({ providerId }) => providerId === receiverId);
  return {
    name: receiverName ?? chat?.providerName ?? 'Provider',
    photo: receiverProfile ?? chat?.providerProfileURL,
  };
}
