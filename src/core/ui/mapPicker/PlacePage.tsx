import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppNavigation } from '@/core/utils/routes';
import { useBackPress } from '@/core/utils/useBackPress';
import { useOneRun } from '@/core/utils/useOneRun';
import { Container } from '../Container';
import { Header } from '../Header';
import { HeaderLink } from '../header/HeaderLink';
import { MapPicker } from './MapPicker';
import { type MapChoiceOptions, useMapChoice } from './useMapChoice';

type Props = MapChoiceOptions & { heading: string };

/** A screen where a place is chosen for the one before. Each choice counts at once. */
export function PlacePage({ heading, ...options }: Props) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const choice = useMapChoice(options);
  const { run } = useOneRun();

  async function leave() {
    await choice.untilResting();
    if (navigation.isFocused()) navigation.goBack();
  }

  useBackPress(() => run(leave));

  return (
    <Container>
      <Header
        heading={heading}
        showBackIcon
        onBackPress={() => run(leave)}
        RightComponent={
          <HeaderLink
            label={t('express.pickAddress.next')}
            disabled={choice.isLocating}
            onPress={() => run(leave)}
          />
        }
      />
      <MapPicker choice={choice} />
    </Container>
  );
}
