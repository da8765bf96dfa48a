import type { MapPoint } from '@/core/platform/types';
import { useAppSelector } from '@/core/store/store';
import { useSendMessage } from '../orderChatApi';
import { useSendServiceMessage } from '../serviceChatApi';

/** Sends a place as a link to the chat that asked for it. */
export function useSendLocation() {
  const user = useAppSelector(({ auth }) => auth.user);
  const share = useAppSelector(({ chatLocation }) => chatLocation.pendingLocationShare);
  const { mutateAsync: sendToRider } = useSendMessage();
  const { mutateAsync: sendToProvider } = useSendServiceMessage();

  return async ({ lat, lng }: MapPoint): Promise<void> => {
    if (!user || !share) return;
    const link = {
      message: `https://www.google.com/maps?q=${lat},${lng}`,
      senderId: user.id,
      type: 'link',
    } as const;
    if (share.orderType !== 'provider') {
      await sendToRider({ ...link, ...share });
      return;
    }
    const { receiverType, receiverId } = share;
    await sendToProvider({
      ...link,
      receiverType,
      receiverId,
      userName: user.name || user.userName,
      userProfile: user.profileImage || user.profileUrl,
    });
  };
}
