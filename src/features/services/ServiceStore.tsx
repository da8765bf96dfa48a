/*
 * Shows a provider's profile, certifications and services, with a chat button in the header for
 * signed-in customers. The provider's query decides what the body is: a skeleton, the content or
 * an error with a retry. The services come from a query of their own, which is started here so
 * that pulling down can refresh it too.
 */
import { StyleSheet } from 'react-native';
import chatSign from '@/assets/visuals/chat.png';
import { colors } from '@/core/config/theme';
import { useIsGuest } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { commonStyles } from '@/core/ui/commonStyles';
import { Header } from '@/core/ui/Header';
import { LoadError } from '@/core/ui/LoadError';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { PullToRefresh } from '@/core/ui/PullToRefresh';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { Certifications } from './components/store/Certifications';
import { ProviderProfile } from './components/store/ProviderProfile';
import { ProviderServices } from './components/store/ProviderServices';
import { ServiceStoreSkeleton } from './components/store/ServiceStoreSkeleton';
import { useGetProviderDetailsQuery, useGetServicesQuery } from './servicesApi';

/** A provider with everything that they offer. */
export function ServiceStore() {
  const navigation = useServicesNavigation();
  const { providerId } = useParams('ServiceStore');
  const isGuest = useIsGuest();
  const { data: provider, isFetching, refetch } = useGetProviderDetailsQuery(providerId);
  const services = useGetServicesQuery({ providerId });
  // True only while there is nothing to show. A refetch with a provider at hand keeps the content
  // on screen, while a retry after a failure brings the skeleton back.
  const isLoading = !provider && isFetching;

  function chat() {
    // The button is already visible while the provider loads, so a press can come before there is
    // a name. It does nothing then.
    if (!provider?.name) return;
    const { name: receiverName, profileImage } = provider;
    // An empty address becomes null as well, which ?? would let through.
    const receiverProfile = profileImage || null;
    navigation.navigate('ServiceChat', { receiverId: providerId, receiverName, receiverProfile });
  }

  // The chat button is left out for guests, and after a failed load, when there is nobody to write
  // to. The error sits inside the scroll view, so that pulling down works there as well as the
  // retry button.
  return (
    <Container>
      <Header
        heading="Provider Details"
        showBackIcon
        onBackPress={navigation.goBack}
        RightComponent={
          !isGuest &&
          (provider || isLoading) && (
            <Press aria-label="Chat" hitSlop={8} onPress={chat}>
              <Picture source={chatSign} fit="contain" tintColor={colors.primary} style={styles.chat} />
            </Press>
          )
        }
      />
      {isLoading ? (
        <ServiceStoreSkeleton />
      ) : (
        <ScreenScroll
          contentContainerStyle={commonStyles.flexGrow}
          refreshControl={
            <PullToRefresh
              refreshing={services.isRefetching}
              onRefresh={() => {
                // Neither call is awaited. The spinner follows the services' query alone, so it
                // may stop before the provider has arrived.
                refetch();
                services.refetch();
              }}
            />
          }
        >
          {provider ? (
            <>
              <ProviderProfile provider={provider} />
              <Certifications providerId={providerId} />
              <ProviderServices services={services} />
            </>
          ) : (
            <LoadError
              message="Unable to load provider details. Pull to try again."
              retryText="Retry"
              onRetry={refetch}
            />
          )}
        </ScreenScroll>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ chat: { width: 32, height: 32 } });
