/*
 * Keeps a stack of open alerts and draws only the last one. Requests arrive through
 * `alertEmitter`; a button, a `closeAlert` or a `closeQuestions` event takes alerts out again.
 * Each change is an updater passed to `setAlerts`, so several events before one render build on
 * each other's result.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH, spacing } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { LongText } from '@/core/ui/LongText';
import { Overlay } from '@/core/ui/Overlay';
import { Press } from '@/core/ui/Press';
import { useIsReadable } from '@/core/ui/useIsReadable';
import { type AlertRequest, alertEmitter } from '@/core/utils/emitters';
import { newKey } from '@/core/utils/newKey';

/**
 * The key tells apart two requests with equal text. As part of the overlay's React key it also
 * mounts new buttons for each alert, so their wait starts again.
 */
type Alert = AlertRequest & { key: number };

const isNotice = ({ type }: Alert) => type !== 'confirm';

/**
 * Draws the newest alert of `alertEmitter` above all other overlays. The user can only close it with its buttons.
 * Then the notice before it comes back; a question does not.
 */
export function AlertComponent() {
  const t = useTranslate();
  const [alerts, setAlerts] = useState<Alert[]>([]);
  const alert = alerts.at(-1);
  // Changes when the overlay reports that it was covered. The React key then goes from, say, `7/0`
  // to `7/12`, which mounts the same alert again, on top.
  const [drawing, setDrawing] = useState(0);

  // Subscribes once. The handlers read the list only inside updaters, so they never work with an
  // outdated one.
  useEffect(() => {
    function show(request: AlertRequest) {
      // Made outside the updater, because React may run an updater twice and both runs must give
      // the same key.
      const added = { ...request, key: newKey() };
      // With [error A, question B] open, an info C gives [A, C]: B goes without its `onCancel`. If
      // the topic is already open, the same array comes back and the earlier alert keeps its text
      // and place. Requests without a topic are not compared.
      setAlerts((open) =>
        added.topic && open.some(({ topic }) => topic === added.topic)
          ? open
          : [...open.filter(isNotice), added],
      );
    }
    // `closeAlert` removes a topic at any depth of the stack. `closeQuestions` drops questions
    // without calling `onCancel`, unlike `GlobalDialog`.
    const ends = [
      alertEmitter.on('showAlert', show),
      alertEmitter.on('closeAlert', (closed) =>
        setAlerts((open) => open.filter(({ topic }) => topic !== closed)),
      ),
      alertEmitter.on('closeQuestions', () => setAlerts((open) => open.filter(isNotice))),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  // Has to come after the hooks, which must run in the same order in every render.
  if (!alert) return null;

  // Removes the alert of this render, not whichever is on top after the callback. If the `onOk` of
  // notice E opens N, the list goes from [E] to [E, N] to [N].
  const answer = (callback?: () => void) => () => {
    callback?.();
    // The callback may have opened another alert, which stays.
    setAlerts((open) => open.filter((other) => other !== alert));
  };

  // Many have the app's name as their title.
  const all = `${alert.title}. ${alert.message}`;
  return (
    <Overlay
      key={`${alert.key}/${drawing}`}
      onCovered={() => setDrawing(newKey())}
      visible
      label={all}
      dim={alert.overlayColor ?? DIM}
    >
      <View style={styles.window}>
        <View style={styles.card}>
          {/* On phones an overlay has no label, and its first text is read when it opens. */}
          <CustomText role="heading" aria-label={all} style={[styles.title, alert.titleStyle]}>
            {alert.title}
          </CustomText>
          <LongText style={[styles.message, alert.messageStyle]}>{alert.message}</LongText>
          <View style={styles.buttons}>
            {alert.type === 'confirm' ? (
              <>
                <AlertButton label={alert.cancelText ?? t('alert.cancel')} onPress={answer(alert.onCancel)} />
                <View style={styles.divider} />
                <AlertButton
                  label={alert.confirmText ?? t('alert.confirm')}
                  onPress={answer(alert.onConfirm)}
                />
              </>
            ) : (
              <AlertButton label={t('alert.ok')} onPress={answer(alert.onOk)} />
            )}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/** Waits until the alert can have been read, without looking so. */
function AlertButton({ label, onPress }: { label: string; onPress: () => void }) {
  const isReadable = useIsReadable();
  return (
    <Press hitSlop={10} disabled={!isReadable} onPress={onPress} style={styles.button}>
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

/**
 * The suffix is a hexadecimal alpha: 26 is 38/255, about 15%, and 1A is 26/255, about 10%. It
 * needs `colors.black` to be a six-digit hex colour.
 */
const DIM = platformVariant === 'ios' ? `${colors.black}26` : `${colors.black}1A`;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.xxl },
  card: {
    flexShrink: 1,
    width: SCREEN_WIDTH * 0.8,
    backgroundColor: colors.background,
    borderWidth: 1,
    borderColor: `${colors.black}0D`,
    borderRadius: borderRadius.lg,
    boxShadow: `0 2px 12px ${colors.black}1A`,
  },
  title: {
    marginTop: 20,
    marginHorizontal: 16,
    textAlign: 'center',
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    letterSpacing: 0.3,
  },
  message: {
    marginTop: 8,
    marginBottom: 20,
    marginHorizontal: 16,
    textAlign: 'center',
    color: colors.textMuted,
    fontFamily: fonts.regular,
    fontSize: fontSizes.sm,
    lineHeight: 24,
    letterSpacing: 0.3,
  },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.mutedBorder },
  divider: { width: 1, backgroundColor: colors.mutedBorder },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 14 },
  label: { color: colors.textMain, fontFamily: fonts.regular, fontSize: fontSizes.sm },
});
