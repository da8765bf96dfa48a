import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Refusal } from '@/core/api/Refusal';
import { colors, fontSizes } from '@/core/config/theme';
import type { SelectedLocation } from '@/core/store/records';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { PinMap } from '@/core/ui/mapPicker/PinMap';
import { useMapChoice } from '@/core/ui/mapPicker/useMapChoice';
import { useMapStart } from '@/core/ui/mapPicker/useMapStart';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { Spoken } from '@/core/ui/Spoken';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { useCloseScreen, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { useSendLocation } from './components/useSendLocation';
import { useOrderEnd } from './useOrderEnd';

const findStart = (signal: AbortSignal) => getLocationWithWatch(undefined, signal);

/** Lets the user pick a place on the map and sends it to the chat that opened this screen. */
export function SelectLocation() {
  const params = useParams('SelectLocation');
  const close = useCloseScreen();
  const [place, setPlace] = useState<SelectedLocation | null>(null);
  const choice = useMapChoice({ start: useMapStart(), findStart, onChoose: setPlace });
  const sendLocation = useSendLocation(params);
  useOrderEnd(params.order, close);
  const { isRunning, run } = useOneRun();
  const isMissing = !place && !choice.isLocating;
  const text = isMissing ? 'Move the map to choose a place.' : place?.address;

  async function send() {
    const location = await choice.getFinalChoice();
    if (!location) return;
    try {
      await sendLocation(location);
      close();
    } catch (failure) {
      // The backend's message has been shown.
      if (failure instanceof Refusal) close();
      else showError('Failed to send location.');
    }
  }

  return (
    <Container>
      <Header heading="Location" showBackIcon onBackPress={close} />
      <Spoken text={text ?? ''}>
        <CustomText numberOfLines={1} style={styles.address}>
          {text || '...'}
        </CustomText>
      </Spoken>
      <PinMap choice={choice} />
      <ScreenFooter
        primaryLabel="SEND LOCATION"
        loading={isRunning || choice.isLocating}
        disabled={isMissing}
        onPrimaryPress={() => run(send)}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  address: { paddingHorizontal: 16, paddingVertical: 10, color: colors.muted, fontSize: fontSizes.base },
});
