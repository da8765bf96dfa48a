import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { Container } from '../Container';
import { Header } from '../Header';
import { HeaderLink } from '../header/HeaderLink';
import { MapPicker } from './MapPicker';
import { type FindPosition, type MapChoiceOptions, useMapChoice } from './useMapChoice';

type Props = MapChoiceOptions & {
  heading: string;
  /** Used by the button on the map. Explain failures to the user in here. */
  findPosition: FindPosition;
};

/** Nobody waits longer to leave. */
const LONGEST_GLIDE_MS = 1500;

/** A screen where a place is chosen for the one before. Each choice counts at once. */
export function PlacePage({ heading, findPosition, ...options }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const choice = useMapChoice(options);
  const { run } = useOneRun();

  /** A map that still glides must come to rest first: the choice is what lies under the pin then. */
  async function leave() {
    await Promise.race([
      choice.getFinalChoice(),
      new Promise((resolve) => setTimeout(resolve, LONGEST_GLIDE_MS)),
    ]);
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <Container>
      <Header
        heading={heading}
        showBackIcon
        onBackPress={() => run(leave)}
        RightComponent={<HeaderLink label={t('express.pickAddress.next')} onPress={() => run(leave)} />}
      />
      <MapPicker choice={choice} findPosition={findPosition} />
    </Container>
  );
}
