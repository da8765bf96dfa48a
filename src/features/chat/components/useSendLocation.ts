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
    const link = { message: `https://www.google.com/maps?q=${lat},${lng}`, type: 'link' } as const;
    if (share.orderType === 'provider') await sendToProvider({ ...link, receiverId: share.receiverId });
    else await sendToRider({ ...link, ...share, senderId: user.id });
  };
}
