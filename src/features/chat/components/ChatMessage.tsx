import { formatDate } from '@/core/utils/times';
import type { OrderChatMessage } from '../types';
import { ImageMessageCard } from './ImageMessageCard';
import { MessageCard } from './MessageCard';

type Props = { row: OrderChatMessage; isSender: boolean; onOpenPicture: (address: string) => void };

/** A message of any kind. */
export function ChatMessage({ row, isSender, onOpenPicture }: Props) {
  const { message, type, dateAdded, isOptimistic } = row;
  const timestamp = isOptimistic ? 'Sending...' : formatDate(dateAdded, 'hh:mm a');
  if (type === 'image') {
    return (
      <ImageMessageCard
        imageUrl={message}
        timestamp={timestamp}
        isSender={isSender}
        onImagePress={() => onOpenPicture(message)}
      />
    );
  }
  return <MessageCard message={message} timestamp={timestamp} isSender={isSender} isLink={type === 'link'} />;
}
