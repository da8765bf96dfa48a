import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import type { LazyScreen } from '@/core/utils/routes';
import { LoadError } from './LoadError';

type Code = { loaded: ComponentType | null; load(): Promise<ComponentType> };

/** React's own `lazy` would hide a screen for 300 ms after waiting for its code; this shows it at once. */
export function lazyScreen(load: () => Promise<ComponentType>): LazyScreen {
  const code: Code = {
    loaded: null,
    async load() {
      code.loaded ??= await load();
      return code.loaded;
    },
  };
  return Object.assign(() => <Loader code={code} />, { load: code.load });
}

function Loader({ code }: { code: Code }) {
  const navigation = useNavigation();
  const [Screen, setScreen] = useState(() => code.loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    code.load().then(
      (screen) => setScreen(() => screen),
      () => setHasFailed(true),
    );
  }, [code, Screen, hasFailed]);

  if (hasFailed) {
    return (
      <LoadError
        message="This page could not be loaded."
        onRetry={() => setHasFailed(false)}
        onBack={navigation.canGoBack() ? navigation.goBack : undefined}
      />
    );
  }
  return Screen && <Screen />;
}
