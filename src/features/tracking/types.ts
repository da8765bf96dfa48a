/** How a message is drawn. Every other value, or none, is plain text. */
export type ChatMessageType = 'text' | 'normal' | 'image' | 'link' | 'info' | 'offer';

/** A message of a chat with a rider. Those of other chats have these fields too. */
export type OrderChatMessage = {
  /** A text while only the device knows the message. */
  id: number | string;
  /** The address of a picture or a link. */
  message: string;
  senderId: number;
  receiverType?: string;
  dateAdded: string;
  type?: ChatMessageType;
  /** On its way to the backend. */
  isOptimistic?: boolean;
};

export type OrderChatInfo = {
  riderId: number;
  riderName: string;
  riderPhone: string;
  riderProfileImage: string;
  /** Of a food order. */
  restName: string;
};

export type OrderChatSendRequest = {
  message: string;
  senderId: number;
  receiverType: 'rider';
  orderId: number;
  /** Left out when a place is shared before the rider is known. */
  receiverId?: number;
  orderType: 'food' | 'parcel';
  /** Texts have none. */
  type?: 'image' | 'link';
  /** Named with the texts about a parcel alone. */
  parcelId?: number | null;
};

export type ServiceChatSendRequest = {
  message: string;
  senderId: number;
  receiverType: 'provider';
  receiverId: number;
  type: 'normal' | 'image' | 'link';
  userName?: string;
  userProfile?: string;
};

/** A row of the list of chats with providers. */
export type ServiceConversation = {
  customerId: number;
  providerId: number;
  providerName?: string;
  providerProfileURL?: string;
  /** The last message, or what stands for it. */
  message: string;
  type: ChatMessageType;
  lastMessageTime: string;
  unreadCount: number;
  lastMessageIsRead: number;
};
