import noChats from '@/assets/visuals/noChats.webp';
import { EmptyState } from '@/core/ui/EmptyState';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { LoadError } from '@/core/ui/LoadError';
import { PagedList } from '@/core/ui/PagedList';
import { PanelPage } from '@/core/ui/PanelPage';
import { ConversationCard, ConversationCardSkeleton } from './components/chat/ConversationCard';
import { useGetServiceConversationsQuery } from './conversationsApi';

const FAILED = "We couldn't load your conversations. Please try again.";

/** The customer's chats with providers, as a tab of the services area. */
export function ServiceChatList() {
  const query = useGetServiceConversationsQuery();
  return (
    <PanelPage header={<HomeHeader title="Chats" />}>
      <PagedList
        query={query}
        keyExtractor={({ customerId, providerId }) => `${customerId}-${providerId}`}
        renderItem={({ item }) => <ConversationCard chat={item} />}
        skeleton={<ConversationCardSkeleton />}
        empty={
          <EmptyState
            picture={noChats}
            title="No conversations yet"
            text="When you receive messages from customers, they'll appear here"
          />
        }
        failed={<LoadError title="Oops!" message={FAILED} onRetry={query.refetch} />}
        errorText={FAILED}
      />
    </PanelPage>
  );
}
