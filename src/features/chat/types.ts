/** Decides how a message is shown. Any other value, or none, means plain text. */
export type ChatMessageType = 'text' | 'normal' | 'image' | 'link' | 'info' | 'offer';

/** A message to or from a rider. Messages of other chats have these fields too. */
export type OrderChatMessage = {
  /** A text until the backend has given it a number. */
  id: number | string;
  /** For pictures and links, this is their address. */
  message: string;
  senderId: number;
  receiverType?: string | null;
  dateAdded: string;
  type?: ChatMessageType | null;
  /** Still being sent. */
  isOptimistic?: boolean;
};

export type OrderChatInfo = {
  riderId?: number | null;
  riderName?: string | null;
  riderPhone?: string | null;
  riderProfileImage?: string | null;
  /** Name of the restaurant, for food orders. */
  restName?: string | null;
};

export type OrderChatSendRequest = {
  message: string;
  senderId: number;
  receiverType: 'rider';
  orderId: number;
  /** Missing when a place is sent before the rider is known. */
  receiverId?: number | null;
  orderType: 'food' | 'parcel';
  /** Missing for texts. */
  type?: 'image' | 'link';
  /** Only sent with texts about a parcel. */
  parcelId?: number | null;
};

export type ServiceChatSendRequest = {
  message: string;
  senderId: number;
  receiverType: 'provider';
  receiverId: number;
  type: 'normal' | 'image' | 'link';
  userName?: string | null;
  userProfile?: string | null;
};

/** A chat with a provider, as listed. */
export type ServiceConversation = {
  customerId: number;
  providerId: number;
  providerName?: string | null;
  providerProfileURL?: string | null;
  /** The last message, or a word such as "Photo". */
  message: string;
  type: ChatMessageType;
  lastMessageTime: string;
  unreadCount?: number | null;
  lastMessageIsRead: number;
};
