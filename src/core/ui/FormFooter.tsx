import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { ActivityModal } from './ActivityModal';
import { ScreenFooter } from './ScreenFooter';

export type Send = (request: () => Promise<unknown>) => void;

type Props = Omit<ComponentProps<typeof ScreenFooter>, 'onPrimaryPress'> & {
  /** Checks the fields, and calls `send` unless one is wrong. */
  onSubmit: (send: Send) => void;
};

/** The foot of a form. Holds the page while the fields are sent: a correction would no longer count. */
export function FormFooter({ onSubmit, ...props }: Props) {
  const { goBack } = useAppNavigation();
  const { isRunning, run } = useOneRun();
  return (
    <>
      <ScreenFooter {...props} onPrimaryPress={() => onSubmit(run)} />
      <ActivityModal isVisible={isRunning} onLeave={goBack} />
    </>
  );
}
