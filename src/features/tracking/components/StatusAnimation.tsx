import { getAnimationSource } from './headingAndAnimation';
import { DeliveredScene } from './scenes/DeliveredScene';
import { PreparingScene } from './scenes/PreparingScene';
import { WaitingScene } from './scenes/WaitingScene';

const SCENES = { waiting: WaitingScene, preparing: PreparingScene, delivered: DeliveredScene };

export function StatusAnimation({ status }: { status: string }) {
  const Scene = SCENES[getAnimationSource(status)];
  return <Scene />;
}
