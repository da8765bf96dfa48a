import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAppNavigation } from '@/core/utils/routes';

/** Empty for now. */
export function Notifications() {
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header heading="Notifications" showBackIcon onBackPress={navigation.goBack} />
    </Container>
  );
}
