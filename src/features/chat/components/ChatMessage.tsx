import { formatDate } from '@/core/utils/times';
import type { OrderChatMessage } from '../types';
import { ImageMessageCard } from './ImageMessageCard';
import { MessageCard } from './MessageCard';
import { spokenMessage } from './spokenMessage';

type Props = {
  row: OrderChatMessage;
  isSender: boolean;
  /** Who the customer writes with. */
  partner: string;
  onOpenPicture: (address: string) => void;
};

/** A message of any kind. */
export function ChatMessage({ row, isSender, partner, onOpenPicture }: Props) {
  const { message, type, dateAdded, isOptimistic } = row;
  const timestamp = isOptimistic ? 'Sending...' : formatDate(dateAdded, 'hh:mm a');
  const label = `${spokenMessage(row, isSender ? 'You' : partner)}, ${timestamp}`;
  if (type === 'image') {
    return (
      <ImageMessageCard
        label={label}
        imageUrl={message}
        timestamp={timestamp}
        isSender={isSender}
        onImagePress={() => onOpenPicture(message)}
      />
    );
  }
  return (
    <MessageCard
      label={label}
      message={message}
      timestamp={timestamp}
      isSender={isSender}
      isLink={type === 'link'}
    />
  );
}
